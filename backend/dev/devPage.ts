import { type Html, html } from '../pages/html';
import { page } from '../pages/page';
import type { DevState } from './devState';
import { EFFECTS } from './disturbances';
import type { Letter } from './outbox';

const STYLE = html`<style>
  ul { list-style: none; padding: 0; margin: 0.75rem 0; }
  li { padding: 0.625rem 0; border-top: 1px solid #dfe5e8; }
  form.row { display: flex; flex-wrap: wrap; gap: 0.5rem; align-items: center; }
  form.row select, form.row input[name=operation] { flex: 1 1 12rem; min-width: 0; }
  small { color: #55636a; display: block; }
  [data-copy] { border: 0; background: none; color: #00734f; padding: 0; min-height: 0; font-weight: 700; }
  .code { font-size: 1.5rem; letter-spacing: 0.15em; }
  [role=status] { position: sticky; top: 0; background: #fff; padding: 0.25rem 0; min-height: 2rem; font-weight: 700; }
</style>`;

/** Forms are sent as JSON, and the lists renewed in place, so that a new code is there without a reload. */
const SCRIPT = html`<script>
  const say = (text) => (document.querySelector('[role=status]').textContent = text);
  const renew = async (selector) => {
    const answer = await fetch('/dev').catch(() => undefined);
    if (!answer?.ok) return;
    const fresh = new DOMParser().parseFromString(await answer.text(), 'text/html');
    for (const part of document.querySelectorAll(selector)) {
      const next = fresh.getElementById(part.id);
      if (next.innerHTML !== part.innerHTML) part.replaceWith(next);
    }
  };
  addEventListener('submit', async (event) => {
    event.preventDefault();
    const form = event.target;
    const body = JSON.stringify(Object.fromEntries(new FormData(form, event.submitter)));
    const answer = await fetch(form.action, { method: 'POST', body });
    const { message, errors } = await answer.json();
    say(message ?? errors[0].message);
    renew('[data-live]');
  });
  addEventListener('change', ({ target }) => target.dataset.sends && target.form.requestSubmit());
  addEventListener('click', async ({ target }) => {
    if (!target.dataset.copy) return;
    await navigator.clipboard.writeText(target.dataset.copy);
    say('Copied ' + target.dataset.copy);
  });
  setInterval(() => document.hidden || renew('#outbox'), 2000);
</script>`;

export function devPage(state: DevState): Response {
  return page(
    'Lindora for developers',
    html`${STYLE}
      <div role="status"></div>
      <section id="outbox" data-live>
        <h2>Mails and text messages</h2>
        ${state.letters.length === 0 && html`<p>None yet. Codes and links appear here by themselves.</p>`}
        <ul>${state.letters.slice(0, 20).map(showLetter)}</ul>
      </section>
      <section>
        <h2>People</h2>
        <p>One password for all: ${copy(state.accounts[0]?.password ?? '')}</p>
        <ul>${state.accounts.map(({ email, name, holds }) => html`<li>${copy(email)} <small>${name}: ${holds}</small></li>`)}</ul>
      </section>
      <section>
        <h2>Disturb an operation</h2>
        <form class="row" action="/dev/api/disturb">
          <input name="operation" value="*" aria-label="Name of the operation, or * for all" autocapitalize="none">
          <select name="effect" aria-label="What happens to it">${Object.entries(EFFECTS).map(([id, { label }]) => option(id, label))}</select>
          <button name="once" value="true">Once</button>
          <button>Until stopped</button>
        </form>
        <div id="disturbances" data-live>
        <ul>${state.disturbances.map(
          ({ operation, effect, once }) =>
            html`<li>${operation === '*' ? 'Every operation' : operation} ${EFFECTS[effect].label}${once && ' (once)'}</li>`,
        )}</ul>
        ${state.disturbances.length > 0 && html`<form action="/dev/api/calm"><button class="quiet">Stop all of it</button></form>`}
        </div>
      </section>
      <section id="settings" data-live>
        <h2>Settings</h2>
        <ul>${state.settings.map(showSetting)}</ul>
      </section>
      <section>
        <h2>Let something happen</h2>
        <ul>${state.actions.map(
          ({ id, label }) =>
            html`<li><form action="/dev/api/act"><button class="quiet" name="id" value="${id}">${label}</button></form></li>`,
        )}</ul>
      </section>
      <section>
        <h2>Start over</h2>
        <p>Listings, chats and accounts become what they were when the backend started.</p>
        <form action="/dev/api/reset"><button>Reset to the seeds</button></form>
      </section>
      ${SCRIPT}`,
  );
}

function showLetter({ to, subject, text, code, link }: Letter): Html {
  return html`<li>
    ${code && html`<button class="code" data-copy="${code}">${code}</button>`}
    <div><strong>${subject}</strong> to ${to}</div>
    <small>${text}</small>
    ${link && html`<a href="${link}" target="_blank">Open the link</a>`}
  </li>`;
}

function showSetting({ id, label, options, chosen }: DevState['settings'][number]): Html {
  return html`<li>
    <form action="/dev/api/choose">
      <input type="hidden" name="id" value="${id}">
      <label for="${id}">${label}</label>
      <select id="${id}" name="option" data-sends="true">${options.map((one) => option(one, one, one === chosen))}</select>
    </form>
  </li>`;
}

const copy = (text: string) => html`<button data-copy="${text}">${text}</button>`;

const option = (value: string, label: string, isChosen = false) =>
  html`<option value="${value}" ${isChosen && html`selected`}>${label}</option>`;
