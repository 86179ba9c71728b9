import { fork, type ChildProcess } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { deeds } from './native/phone';

type Deeds = typeof deeds;

/** What a member does with the phone, and sees on it. */
type Member = {
  [Name in keyof Deeds]: (...args: Parameters<Deeds[Name]>) => Promise<Awaited<ReturnType<Deeds[Name]>>>;
};

export interface Phone extends Member {
  system: string;
  /** Starts the app, or starts it anew: its files are those of the last time. */
  start: () => void;
  /** Ends the app without a word, as a system that needs its memory does. */
  kill: () => Promise<void>;
  /** Ends it, and empties the phone. */
  discard: () => Promise<void>;
}

interface Answer {
  id: number;
  answer?: unknown;
  refusal?: string;
}

/** A phone of either system, on which the app runs in a process of its own. It tells what nobody there has caught. */
export function makePhone(system: string, manifest: object, hearOf: (fault: string) => void): Phone {
  const home = mkdtempSync(join(tmpdir(), `${system}-`));
  const waiting = new Map<number, (answer: Answer) => void>();
  let app: ChildProcess | undefined;
  let last = 0;

  const wish =
    (name: string) =>
    async (...args: unknown[]) => {
      if (!app?.connected) throw new Error('The app has ended.');
      const id = ++last;
      const { answer, refusal } = await new Promise<Answer>((resolve) => {
        waiting.set(id, resolve);
        app?.send({ id, name, args });
      });
      if (refusal) throw new Error(refusal);
      return answer;
    };

  async function kill() {
    const dying = app;
    app = undefined;
    if (!dying || dying.exitCode !== null) return;
    // By then, all that it has told is heard, too.
    const death = new Promise((resolve) => dying.once('close', resolve));
    dying.kill('SIGKILL');
    await death;
  }

  const own = {
    system,
    kill,
    start() {
      app = fork(join(__dirname, 'native/phone.ts'), [system, home], {
        execArgv: ['--import', 'tsx'],
        env: { ...process.env, TZ: 'Asia/Manila', MANIFEST: JSON.stringify(manifest) },
      });
      app.on('message', (told: Answer | string) => {
        if (typeof told === 'string') return hearOf(told);
        waiting.get(told.id)?.(told);
        waiting.delete(told.id);
      });
      app.on('exit', () => {
        for (const [id, tell] of waiting) tell({ id, refusal: 'The app has ended.' });
        waiting.clear();
      });
    },
    async discard() {
      await kill();
      rmSync(home, { recursive: true, force: true });
    },
  };
  return new Proxy(own, {
    // Nobody waits for a phone as for a promise.
    get: (given, name) => (name in given || name === 'then' ? Reflect.get(given, name) : wish(String(name))),
  }) as Phone;
}
