import { spawn } from 'node:child_process';

import { startSandbox } from '../sandbox/server';

const port = 8081;

/** Starts the sandbox, and beside it the app in development. */
async function main() {
  const { url } = await startSandbox({ port: 4100, log: true });
  console.log(`\nSolvano at the size of a phone: ${url}/sandbox/phone?port=${port}\n`);
  const expo = spawn('npx', ['expo', 'start', '--web', '--port', String(port)], {
    stdio: 'inherit',
    env: { BROWSER: 'none', ...process.env },
  });
  expo.on('exit', (code) => process.exit(code ?? 0));
}

main().catch((fault: Error) => {
  console.error(`The sandbox cannot start: ${fault.message}`);
  process.exit(1);
});
