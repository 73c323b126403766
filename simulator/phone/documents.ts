/** The simulated phone's document picker. */
import type { PickedDocument } from '../../src/Native/facilities/Files';
import { CACHE } from './fileSystem';
import type { PhoneCore } from './PhoneCore';

export interface ChosenFile {
  name: string;
  content: string | Uint8Array;
}

export function createDocuments(phone: PhoneCore) {
  let lastNumber = 0;

  /** For the hand that holds the phone. */
  const documents = {
    /** Lies over the app until it is closed, with a file or with none. */
    picker: undefined as { close(file?: ChosenFile): void } | undefined,
  };

  function copy({ name, content }: ChosenFile): PickedDocument {
    const { faults, files } = phone.facilities;
    if (faults.copy) throw new Error('Failed to read the selected document');
    lastNumber += 1;
    const uri = `${CACHE}DocumentPicker/${lastNumber}`;
    files.add(uri, content);
    return { name, uri };
  }

  const pickDocument = () =>
    new Promise<PickedDocument | null>((resolve) => {
      if (documents.picker) throw new Error('Different document picking in progress');
      documents.picker = {
        close(file) {
          documents.picker = undefined;
          phone.changed();
          resolve(phone.answer(() => (file ? copy(file) : null)));
        },
      };
      phone.changed();
    });

  return { documents, pickDocument };
}
