import { uploadPicture } from '../../api/upload';

/** where the pictures of clients' documents go */
export const documentFolder = '/src/upload/remittance';

/** A request that records a document, completed with its stored picture. */
export async function withDocument<Fields extends object>(fields: Fields, picture: string) {
  const { url, filename } = await uploadPicture(documentFolder, picture, ['url', 'filename']);
  return {
    ...fields,
    attachment: url,
    sftp_filename: filename,
    sftp_path: `/v1-sftp/remittance/${filename}`,
  };
}
