import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import type { PictureProps } from '../../src/Native/facilities/Pictures';
import { toBase64 } from '../phone/fileSystem';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

const TAG_START = 0x3c;

async function load({ facilities }: SimulatedPhone, url: string): Promise<string | undefined> {
  const bytes = url.startsWith('file:')
    ? facilities.files.get(url)
    : (await facilities.internet.exchange({ method: 'GET', url, headers: {} })).bytes;
  if (!bytes?.length) return undefined;
  return `data:image/${bytes[0] === TAG_START ? 'svg+xml' : 'png'};base64,${toBase64(bytes)}`;
}

/** A page reaches neither the simulated phone's files nor its internet by itself. */
export default function Picture({ phone, uri, style }: PictureProps & { phone: SimulatedPhone }) {
  const [data, setData] = useState<string>();
  useEffect(() => {
    let isWanted = true;
    const show = (loaded?: string) => isWanted && setData(loaded);
    load(phone, uri).then(show, () => show());
    return () => {
      isWanted = false;
    };
  }, [phone, uri]);
  return <Image source={data ? { uri: data } : undefined} resizeMode="contain" style={style} />;
}
