import { parseArgs } from 'node:util';

import { startSandbox } from './server';

const { site } = parseArgs({ options: { site: { type: 'string' } } }).values;

startSandbox({ port: Number(process.env.PORT ?? 4100), site, log: true }).catch((fault: Error) => {
  console.error(`The sandbox cannot start: ${fault.message}`);
  process.exit(1);
});
