import { compress } from '../platform/compress';
import { withPictureFile } from '../platform/pictureFile';
import { unreadableAnswer } from './RequestError';
import { CurrentApi } from './RestApi';
import type { RestReply } from './RestRequest';

/** What later requests send back to name an uploaded picture. */
export interface StoredPicture {
  filename: string;
  /** the address at which it can be seen, from the folders that tell it */
  url?: string;
}

/** Compresses a picture and stores it in a folder of the REST server, such as `/src/upload/remittance`. */
export async function uploadPicture(
  folder: string,
  picture: string,
  name = 'DepositSlip.png',
): Promise<StoredPicture> {
  const reply = await withPictureFile(await compress(picture), name, (file) => {
    const form = new FormData();
    form.append('image', file);
    return CurrentApi._requestText(folder, 'POST', form);
  });
  return storedPicture(reply);
}

/** A plain name: it becomes part of a path, which must not lead out of its folder. */
const fileName = /^(?!.*\.\.)[^\s<{"/\\]+$/;

/** Some folders answer with a record of the stored file or its address, others with its bare name. */
function storedPicture(reply: string): StoredPicture {
  if (fileName.test(reply)) return { filename: reply };
  try {
    const { data }: RestReply<Partial<StoredPicture>> = JSON.parse(reply);
    const filename = data?.filename ?? data?.url?.split('/').pop() ?? '';
    if (fileName.test(filename)) return { ...data, filename };
  } catch {}
  throw unreadableAnswer;
}
