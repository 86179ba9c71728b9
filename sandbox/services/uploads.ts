import { randomUUID } from 'node:crypto';

import type { Request } from '../calls';
import { Reply } from '../http';
import { Refusal } from '../Refusal';
import { forMember, ok, open } from '../rest';
import type { Service } from '../Service';
import { type World, perWorld } from '../World';

const pictures = perWorld(() => new Map<string, Reply>());
const extensions = new Map([
  ['image/png', 'png'],
  ['image/jpeg', 'jpg'],
  ['image/webp', 'webp'],
]);

export const uploads: Service = {
  routes: {
    'POST /src/upload': forMember([], async (call) => new Reply('text/plain', await store(call, ''))),
    'POST /src/upload/:folder': forMember(['folder'], async (call) => {
      const { folder } = call.fields;
      const filename = await store(call, `${folder}/`);
      if (folder === 'fundrequest') return new Reply('text/plain', filename);
      const url = `${call.address}/src/files/${folder}/${filename}`;
      return ok(folder === 'v2-kyc' ? { url } : { url, filename });
    }),
    'GET /src/files/:file': open(['file'], ({ world, fields }) => find(world, fields.file)),
    'GET /src/files/:folder/:file': open(['folder', 'file'], ({ world, fields }) =>
      find(world, `${fields.folder}/${fields.file}`),
    ),
  },
};

async function store({ world, body: { image } }: Request, folder: string) {
  const extension = image instanceof Blob && extensions.get(image.type);
  if (!extension) throw new Refusal('Please upload a picture');
  const filename = `${randomUUID()}.${extension}`;
  const content = new Uint8Array(await image.arrayBuffer());
  pictures(world).set(`/src/files/${folder}${filename}`, new Reply(image.type, content));
  return filename;
}

function find(world: World, file: string) {
  const picture = pictures(world).get(`/src/files/${file}`);
  if (!picture) throw new Refusal('Not found', 404);
  return picture;
}

/**
 * Refuses a request whose picture never arrived. Requests name it by its address, or by its place on the file
 * server.
 */
export function checkUploaded(world: World, place: string) {
  const path = place.replace('/v1-sftp/', '/src/files/').replace(/^https?:\/\/[^/]+/, '');
  if (!pictures(world).has(path)) throw new Refusal('Picture not found');
}
