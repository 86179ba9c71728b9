import { uploadPicture } from '../../api/upload';

/** Stores the picture of a client's document. */
export const uploadRemittanceImage = (picture: string) => uploadPicture('/src/upload/remittance', picture);

/** A request that records a document, completed with its stored picture. */
export async function withDocument<Fields extends object>(fields: Fields, picture: string) {
  const { url, filename } = await uploadRemittanceImage(picture);
  return {
    ...fields,
    attachment: url,
    sftp_filename: filename,
    sftp_path: `/v1-sftp/remittance/${filename}`,
  };
}
