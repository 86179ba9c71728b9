import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';

import { chromium as playwright, type LaunchOptions } from '@playwright/test';

/** Starts the browser that the journeys drive: the one named by `CHROMIUM`, else one that any machine can have. */
export function chromium(): LaunchOptions {
  if (process.env.CHROMIUM) return { executablePath: process.env.CHROMIUM };
  return process.platform === 'linux' && process.arch === 'x64' ? packed() : fetched();
}

/** A package holds this one, with the libraries and the typeface that a bare machine lacks. */
function packed(): LaunchOptions {
  const home = join(__dirname, '../node_modules/@sparticuz/chromium');
  const folder = join(home, 'unpacked');
  const executablePath = join(folder, 'chromium');
  if (!existsSync(executablePath)) {
    const unpack = (file: string) => brotliDecompressSync(readFileSync(join(home, 'bin', file)));
    mkdirSync(folder, { recursive: true });
    for (const file of ['al2023.tar.br', 'fonts.tar.br', 'swiftshader.tar.br']) {
      execFileSync('tar', ['-x', '-C', folder], { input: unpack(file) });
    }
    // Last and at once, so that what was interrupted is done again.
    const part = `${executablePath}.${process.pid}`;
    writeFileSync(part, unpack('chromium.br'), { mode: 0o755 });
    renameSync(part, executablePath);
  }
  const env = { ...process.env, LD_LIBRARY_PATH: join(folder, 'lib'), XDG_DATA_HOME: folder };
  return { executablePath, env };
}

function fetched(): LaunchOptions {
  const executablePath = playwright.executablePath();
  if (!existsSync(executablePath)) {
    console.log('Fetching Chromium for the journeys...');
    try {
      execFileSync('npx', ['playwright', 'install', '--no-shell', 'chromium'], { stdio: 'ignore' });
    } catch {
      throw new Error(
        'The journeys need Chromium, and it could not be fetched. Install it, and name it in CHROMIUM.',
      );
    }
  }
  return { executablePath };
}
