import { nextFirmwareFile } from '../devices/update/nextFirmwareFile';
import type { ChosenFile } from '../phone/documents';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

interface Props {
  phone: SimulatedPhone;
  close(file?: ChosenFile): void;
}

/** The system's document picker. The phone holds the next firmware of each linked device. */
export default function DocumentPicker({ phone, close }: Props) {
  const files = phone.state.links.map((code) => nextFirmwareFile(phone.device(code)));
  const take = async (file: File | undefined) => {
    if (file) close({ name: file.name, content: new Uint8Array(await file.arrayBuffer()) });
  };
  return (
    <div className="scrim">
      <div className="alert pictures" role="dialog" aria-label="Files">
        <strong>Files</strong>
        {files.map((file) => (
          <button type="button" className="file" key={file.name} onClick={() => close(file)}>
            {file.name}
          </button>
        ))}
        <label>
          Take one from this computer
          <input type="file" onChange={({ target }) => take(target.files?.[0])} />
        </label>
        <footer>
          <button type="button" className="cancel" onClick={() => close()}>
            Cancel
          </button>
        </footer>
      </div>
    </div>
  );
}
