/*
 * Shows one sheet with two uses, chosen by whether a file is given: it offers that file for
 * download, or lets the visitor pick a photo. Files live in the phone under a uri, so their bytes
 * are wrapped in an object URL before an image or a link can use them. A pick ends in close with
 * the photo's uri, the footer button in close without one.
 */
import { useEffect, useState } from 'react';
import type { SharedFile } from '../../src/Native/facilities/Pictures';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

interface Props {
  phone: SimulatedPhone;
  /** Without one, the sheet is the photo picker. */
  file?: SharedFile;
  close(photo?: string): void;
}

/** An address under which the page can show or download a file of the phone. */
function useAddress(phone: SimulatedPhone, uri: string): string | undefined {
  const [address, setAddress] = useState<string>();
  // Effects run after rendering, so the first render has no address yet. An object URL keeps its
  // blob in memory until it is revoked, hence the clean-up when the uri changes or the component
  // goes.
  useEffect(() => {
    const made = URL.createObjectURL(new Blob([phone.facilities.files.get(uri)?.slice() ?? '']));
    setAddress(made);
    return () => URL.revokeObjectURL(made);
  }, [phone, uri]);
  return address;
}

function Photo({ phone, uri, name }: { phone: SimulatedPhone; uri: string; name: string }) {
  return <img src={useAddress(phone, uri)} alt={name} />;
}

function Sharing({ phone, file }: { phone: SimulatedPhone; file: SharedFile }) {
  // The match is greedy and removes everything up to the last slash: a/b/photo.png becomes
  // photo.png.
  const name = file.url.replace(/.*\//, '');
  const isPicture = file.type.startsWith('image/');
  return (
    <>
      <div className="photos">
        {isPicture && <Photo phone={phone} uri={file.url} name={name} />}
      </div>
      <p>{isPicture ? 'The picture is now among this phone’s photos.' : name}</p>
      <a href={useAddress(phone, file.url)} download={name}>
        Save to this computer
      </a>
    </>
  );
}

function Picking({ phone, close }: Props) {
  const { photos, addPhoto } = phone.facilities.pictures;
  const take = async (file: File | undefined) => {
    // Without a chosen file the sheet stays open. Otherwise the bytes join the phone's photos
    // first, since the caller expects a uri and not the file itself.
    if (file) close(addPhoto(new Uint8Array(await file.arrayBuffer())));
  };
  return (
    <>
      <div className="photos">
        {photos.map((uri, place) => (
          <button type="button" key={uri} onClick={() => close(uri)}>
            <Photo phone={phone} uri={uri} name={`Photo ${place + 1}`} />
          </button>
        ))}
      </div>
      {photos.length === 0 && <p>This phone has no photos yet.</p>}
      <label>
        Take one from this computer
        <input type="file" accept="image/*" onChange={({ target }) => take(target.files?.[0])} />
      </label>
    </>
  );
}

/** The system's share sheet and photo picker. */
export default function PictureSheet({ phone, file, close }: Props) {
  const title = file ? 'Share' : 'Photos';
  return (
    <div className="scrim">
      <div className="alert pictures" role="dialog" aria-label={title}>
        <strong>{title}</strong>
        {file ? <Sharing phone={phone} file={file} /> : <Picking phone={phone} close={close} />}
        <footer>
          <button type="button" className="cancel" onClick={() => close()}>
            {file ? 'Done' : 'Cancel'}
          </button>
        </footer>
      </div>
    </div>
  );
}
