import { documentPath } from '../../../Logics/AppService/fileUtils';
import { phone } from '../../../Native/phone';
import { sampleLeftEarImage, sampleRightEarImage } from './sampleEars.generated';

export const LEFT_EAR_FILE = documentPath('leftear.png');
export const RIGHT_EAR_FILE = documentPath('rightear.png');

async function writeIfMissing(uri: string, base64: string): Promise<void> {
  const { files } = phone();
  // The iPhone's decoder refuses line breaks.
  if (!(await files.exists(uri))) await files.write(uri, base64.trim(), 'base64');
}

/** A developer's own photos under these names stay. */
export async function prepareSampleFiles(): Promise<void> {
  await writeIfMissing(LEFT_EAR_FILE, sampleLeftEarImage);
  await writeIfMissing(RIGHT_EAR_FILE, sampleRightEarImage);
}
