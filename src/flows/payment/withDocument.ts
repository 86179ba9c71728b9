import { uploadPicture } from '../../api/upload';
import type { BuiltRequest } from './serverAction';

/** Stores the picture of a client's document. */
export const uploadRemittanceImage = (picture: string) => uploadPicture('/src/upload/remittance', picture);

/** A request that records a document, completed with its stored picture. */
export async function withDocument(built: BuiltRequest, picture: string) {
  const { url, filename } = await uploadRemittanceImage(picture);
  return {
    ...built,
    attachment: url,
    sftp_filename: filename,
    sftp_path: `/v1-sftp/remittance/${filename}`,
  };
}
