import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import type { PictureProps } from '../../src/Native/facilities/Pictures';
import { toBase64 } from '../phone/fileSystem';

const TAG_START = 0x3c;

interface Props extends PictureProps {
  bytesAt(url: string): Promise<Uint8Array | undefined>;
}

function dataUri(bytes: Uint8Array | undefined): string | undefined {
  if (!bytes?.length) return undefined;
  return `data:image/${bytes[0] === TAG_START ? 'svg+xml' : 'png'};base64,${toBase64(bytes)}`;
}

/** A page reaches neither the simulated phone's files nor its internet by itself. */
export default function Picture({ bytesAt, uri, style }: Props) {
  const [data, setData] = useState<string>();
  useEffect(() => {
    let isWanted = true;
    const show = (loaded?: string) => isWanted && setData(loaded);
    bytesAt(uri)
      .then(dataUri)
      .then(show, () => show());
    return () => {
      isWanted = false;
    };
  }, [bytesAt, uri]);
  return <Image source={data ? { uri: data } : undefined} resizeMode="contain" style={style} />;
}
