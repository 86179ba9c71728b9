import { html } from './http';

/** A page for a phone's browser, in the network's colours. */
export const page = (title: string, content: string, status?: number) =>
  html(
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0; background: #f2f5f9; color: #24324a; font: 16px/1.5 Roboto, system-ui, sans-serif }
  header { padding: 32px 24px 56px; background: #0053a0; color: #fff }
  h1 { margin: 0; font-size: 24px; line-height: 1.25 }
  main { margin: -32px 16px 24px; display: grid; gap: 12px }
  main > * { margin: 0; padding: 16px; border-radius: 12px; background: #fff }
  main > * { box-shadow: 0 1px 4px #0053a022 }
  h2 { margin: 0 0 4px; font-size: 17px }
  time { color: #68758c; font-size: 13px }
  article p { margin: 4px 0 0 }
  button { width: 100%; padding: 16px; border: 0; border-radius: 12px; background: #0053a0; color: #fff; font: inherit }
</style>
<header><h1>${title}</h1></header>
<main>${content}</main>
</html>`,
    status,
  );
