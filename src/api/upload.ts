import { compress } from '../platform/compress';
import { withPictureFile } from '../platform/pictureFile';
import { parse } from './http';
import { networkFailure, unreadableAnswer, type RequestError } from './RequestError';
import { CurrentApi } from './RestApi';
import type { RestReply } from './RestRequest';
import { accepted } from './transports';

/** What later requests send back to name an uploaded picture. */
export interface StoredPicture {
  filename: string;
  /** the address at which it can be seen, which not every folder tells */
  url: string;
}

/**
 * Compresses a picture and stores it in a folder of the REST server, such as `/src/upload/remittance`. Its answer must
 * tell what is `wanted` of it: without that, later requests would name no picture.
 */
export async function uploadPicture<Wanted extends keyof StoredPicture>(
  folder: string,
  picture: string,
  wanted: readonly Wanted[],
  name = 'DepositSlip.png',
): Promise<Pick<StoredPicture, Wanted>> {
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
  const stored = storedPicture(reply);
  if (!tells(stored, wanted)) throw unreadableAnswer;
  return stored;
}

const tells = <Wanted extends keyof StoredPicture>(
  stored: Partial<StoredPicture>,
  wanted: readonly Wanted[],
): stored is Pick<StoredPicture, Wanted> => wanted.every((part) => stored[part]);

const unreadablePicture: RequestError = {
  message: 'This picture can’t be read. Please choose another one.',
};

/** An upload comes before what it belongs to. */
const notSent: RequestError = {
  message: 'The picture could not be sent, so nothing was filed. Please try again.',
  kind: 'unanswered',
};

/**
 * Some folders answer with a record of the stored file or its address, others with its bare name, be it in quotes. What
 * else comes has stored nothing.
 */
function storedPicture(reply: string): Partial<StoredPicture> {
  const said: RestReply<Partial<StoredPicture>> | string | null = parse(reply, reply);
  if (typeof said === 'object') accepted(said);
  const record: Partial<StoredPicture> = (typeof said === 'object' && said?.data) || {};
  const filename = (typeof said === 'string' ? said : (record.filename ?? nameIn(record.url))).trim();
  if (pictureName.test(filename)) return { ...record, filename };
  // An address may end in anything.
  if (record.url) return { url: record.url };
  if (typeof said === 'string' && sentence.test(filename)) throw { message: filename } satisfies RequestError;
  throw unreadableAnswer;
}

const nameIn = (address = '') => /[^/?#]*(?=[?#]|$)/.exec(address)?.[0] ?? '';

/** It becomes part of a path, which may lead into a folder, but not out of one. A word alone is no name. */
const pictureName = /^(?![/\\]|.*\.\.)[^<{"\\\n]+\.\w{2,4}$|^[\w-]*\d[\w-]*$/;

/** how a folder refuses a picture with a good status */
const sentence = /^[^<{["]+\s[^<{]+$/;
