import { randomUUID } from 'node:crypto';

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
    'POST /src/upload/:folder': forMember(['folder'], async ({ world, fields, body, address }) => {
      const { image } = body;
      const extension = image instanceof Blob && extensions.get(image.type);
      if (!extension) throw new Refusal('Please upload a picture');
      const filename = `${randomUUID()}.${extension}`;
      const path = `/src/files/${fields.folder}/${filename}`;
      pictures(world).set(path, new Reply(image.type, new Uint8Array(await image.arrayBuffer())));
      if (fields.folder === 'fundrequest') return new Reply('text/plain', filename);
      return ok({ url: address + path, filename });
    }),
    'GET /src/files/:folder/:file': open(['folder', 'file'], ({ world, fields }) => {
      const picture = pictures(world).get(`/src/files/${fields.folder}/${fields.file}`);
      if (!picture) throw new Refusal('Not found', 404);
      return picture;
    }),
  },
};

/** Refuses a request whose picture never arrived. Requests name it by its place on the file server. */
export function checkUploaded(world: World, place: string) {
  if (!pictures(world).has(place.replace('/v1-sftp/', '/src/files/'))) throw new Refusal('Picture not found');
}
