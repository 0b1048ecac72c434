import { APP_BRIDGE } from './appBridge';
import { type Html, html } from './html';

const STYLE = html`<style>
  :root {
    color-scheme: light dark;
    --ground: light-dark(#fff, #1b2125);
    --green: light-dark(#00734f, #40c79a);
    font: 16px/1.5 Lato, system-ui, sans-serif;
    color: light-dark(#1f2a30, #f1f4f5);
    background: var(--ground);
  }
  * { box-sizing: border-box; }
  body { max-width: 40rem; margin: 0 auto; padding: 1rem 1rem 4rem; overflow-wrap: anywhere; }
  h1 { font-size: 1.5rem; line-height: 1.25; margin: 0.5rem 0 1rem; }
  h2 { font-size: 1.125rem; margin: 2rem 0 0.5rem; }
  a { color: var(--green); }
  button, input, select { font: inherit; min-height: 2.75rem; border-radius: 0.5rem; border: 1px solid #8b989e; padding: 0 0.75rem; background: var(--ground); color: inherit; max-width: 100%; }
  button { background: #00734f; border-color: #00734f; color: #fff; font-weight: 700; cursor: pointer; }
  button.quiet { background: var(--ground); color: var(--green); }
  label { display: block; margin: 0.75rem 0 0.25rem; }
  :focus-visible { outline: 3px solid #f0a400; outline-offset: 2px; }
</style>`;

/** Only the app's own pages, served by this machine, may show these pages inside themselves. */
const FRAMES = "frame-ancestors 'self' http://localhost:* http://127.0.0.1:*";

export function page(title: string, content: Html, status = 200): Response {
  const { markup } = html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8">
        <meta name="viewport" content="width=device-width, initial-scale=1">
        <title>${title}</title>
        <link rel="icon" href="data:,">
        ${STYLE}
        ${APP_BRIDGE}
      </head>
      <body>
        <h1>${title}</h1>
        ${content}
      </body>
    </html>`;
  return new Response(markup, {
    status,
    headers: {
      'content-type': 'text/html; charset=utf-8',
      'content-security-policy': FRAMES,
      'cache-control': 'no-store',
    },
  });
}
