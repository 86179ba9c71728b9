import { inTime } from '../inTime';

type Answer = Pick<Response, 'ok' | 'status' | 'text'>;

/** What is for good goes out once, whatever becomes of its connection. */
export async function send(address: string, request: RequestInit, isForGood?: boolean): Promise<Answer> {
  const { origin } = new URL(address, location.href);
  const answer = await (isForGood ? sendOnce(address, request, origin) : fetch(address, request));
  lastAnswers.set(origin, performance.now());
  return answer;
}

/** by the server's address */
const lastAnswers = new Map<string, number>();

/**
 * When a connection breaks, browsers send a request again by themselves, though the server may have carried out the first
 * one: money would move twice. So the last letter of its body lies in a file, which is removed as soon as all was sent:
 * without it, nothing goes out again. Chromium tells a tenth of a second late that it was; Firefox has a copy by then.
 */
async function sendOnce(address: string, request: RequestInit, origin: string): Promise<Answer> {
  const [letters] = await Promise.all([soon(takeLetters()), soon(openLine(origin))]);
  const text = typeof request.body === 'string' ? request.body : '';
  const last = text.charCodeAt(text.length - 1);
  if (!letters || !(last < letters.size) || request.signal?.aborted) return fetch(address, request);
  const { method, url, headers } = new Request(address, request);
  return new Promise((resolve, reject) => {
    // Unlike fetch, it tells when all was sent.
    const sending = new XMLHttpRequest();
    sending.open(method, url);
    headers.forEach((value, name) => sending.setRequestHeader(name, value));
    // Fetch reads every answer so.
    sending.overrideMimeType('text/plain; charset=utf-8');
    sending.upload.onloadend = () => remove(letters.name);
    sending.onload = () => {
      const { status, responseText } = sending;
      resolve({ ok: status >= 200 && status < 300, status, text: async () => responseText });
    };
    sending.onerror = sending.onabort = reject;
    request.signal?.addEventListener('abort', () => sending.abort());
    sending.send(new Blob([text.slice(0, -1), letters.slice(last, last + 1)]));
  });
}

/** Nothing holds a payment back for long. */
const soon = <Result>(step: Promise<Result>) => inTime(step, 500).catch(() => undefined);

/**
 * Servers close a connection that idles, many after 5 s. What goes out at that moment is lost, and nothing sends it again
 * here: so a question goes ahead, which the browser may repeat. The rest follows on the connection that has answered.
 */
async function openLine(origin: string) {
  const isOpen = performance.now() - (lastAnswers.get(origin) ?? -Infinity) < 1000;
  if (!isOpen) await fetch(origin, { method: 'HEAD', mode: 'no-cors', cache: 'no-store' });
}

/** Written in advance: a payment has no time for it. */
let written = writeLetters();

async function takeLetters(): Promise<File | undefined> {
  const taken = written;
  written = writeLetters();
  const letters = await taken;
  // Another tab may be about to remove it.
  return letters && ageOf(letters.name) > day / 2 ? takeLetters() : letters;
}

/** A file with all letters of ASCII, each at the place of its number; none where the browser keeps nothing. */
async function writeLetters() {
  try {
    const folder = await navigator.storage.getDirectory();
    // Their pages were closed.
    for await (const name of folder.keys()) if (ageOf(name) > day) remove(name);
    const file = await folder.getFileHandle(`${Date.now()}-${Math.random()}`, { create: true });
    const writing = await file.createWritable();
    await writing.write(String.fromCharCode(...Array(128).keys()));
    await writing.close();
    return await file.getFile();
  } catch {
    return undefined;
  }
}

const day = 24 * 60 * 60_000;
const ageOf = (name: string) => Date.now() - parseInt(name);

const remove = (name: string) =>
  navigator.storage
    .getDirectory()
    .then((folder) => folder.removeEntry(name))
    .catch(() => {});
