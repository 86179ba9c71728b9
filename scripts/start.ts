import { spawn } from 'node:child_process';

import { startSandbox } from '../sandbox/server';

/** Starts the sandbox, and the app in development beside it. */
async function main() {
  await startSandbox({ port: 4100, log: true });
  const expo = spawn('npx', ['expo', 'start', '--web', '--port', '8081'], {
    stdio: 'inherit',
    env: { BROWSER: 'none', ...process.env },
  });
  expo.on('exit', (code) => process.exit(code ?? 0));
}

main();
