import { compress } from '../platform/compress';
import { withPictureFile } from '../platform/pictureFile';
import { networkFailure, unreadableAnswer, type RequestError } from './RequestError';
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
  const copy = await compress(picture).catch(() => {
    throw unreadablePicture;
  });
  const reply = await withPictureFile(copy, name, (file) => {
    const form = new FormData();
    form.append('image', file);
    return CurrentApi._requestText(folder, 'POST', form);
  }).catch((error) => {
    throw error === networkFailure ? notSent : error;
  });
  return storedPicture(reply);
}

const unreadablePicture: RequestError = {
  message: 'This picture can’t be read. Please choose another one.',
};

/** An upload comes before what it belongs to. */
const notSent: RequestError = {
  message: 'The picture could not be sent, so nothing was filed. Please try again.',
  unanswered: true,
};

/** A plain name: it becomes part of a path, which must not lead out of its folder. */
const fileName = /^(?!.*\.\.)[^\s<{"/\\]+$/;

/** how a folder refuses a picture with a good status */
const sentence = /^[^<{["]+\s[^<{]+$/;

/** Some folders answer with a record of the stored file or its address, others with its bare name. */
function storedPicture(reply: string): StoredPicture {
  if (fileName.test(reply)) return { filename: reply };
  try {
    const { data }: RestReply<Partial<StoredPicture>> = JSON.parse(reply);
    const filename = data?.filename ?? data?.url?.split('/').pop() ?? '';
    if (fileName.test(filename)) return { ...data, filename };
  } catch {}
  if (sentence.test(reply)) throw { message: reply } satisfies RequestError;
  throw unreadableAnswer;
}
