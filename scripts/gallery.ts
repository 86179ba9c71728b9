import { spawn } from 'node:child_process';

/** Shows the interface kit in the browser, without the app around it. */
const expo = spawn('npx', ['expo', 'start', '--web', '--port', process.env.PORT ?? '8082'], {
  stdio: 'inherit',
  env: { ...process.env, SOLVANO_ENTRY: 'gallery/index.ts' },
});
expo.on('exit', (code) => process.exit(code ?? 0));
