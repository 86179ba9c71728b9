import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';

import { Reply } from './http';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** A file of a built browser app, whose own addresses all lead to its one page. */
export async function siteFile(
  folder: string,
  path: string,
  isNavigation: boolean,
): Promise<Reply | undefined> {
  const root = resolve(folder);
  const file = resolve(join(root, path === '/' ? 'index.html' : path));
  if (!file.startsWith(root + sep)) return undefined;
  const type = types[extname(file)] ?? 'application/octet-stream';
  const content = await readFile(file).catch(() => undefined);
  if (content) return new Reply(type, content);
  return isNavigation && path !== '/' ? siteFile(folder, '/', false) : undefined;
}
