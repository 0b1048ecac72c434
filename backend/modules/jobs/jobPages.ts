import { JobApplyMethod } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { notFound } from '../../errors';
import type { Route } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import type { Person } from '../../people/person';
import { oneTimeCodes, wrongCode } from '../../session/oneTimeCodes';
import { findPageCaller } from '../../session/pageCaller';
import type { World } from '../../world';
import { authenticate } from '../sign-in/accounts';
import type { Job } from './job';
import { jobs } from './jobs';

const LONGEST_LETTER = 2000;
const LOG_IN = 'see jobs on the website';

const findOpen = (id: string, request: Request, context: RequestContext): Job => {
  const job = jobs(context.world).findOpen(id, findPageCaller(request, context));
  if (!job) throw notFound('This job is no longer available.');
  return job;
};

const stateOf = ({ isReviewed, expires }: Job, now: number) => {
  if (!isReviewed) return 'Under review';
  return expires > now ? `Active until ${new Date(expires).toLocaleDateString('en-US')}` : 'Expired';
};

function pageOf({ id }: Person, world: World) {
  const now = world.clock.now();
  const own = jobs(world).of(id);
  return page(
    'My jobs',
    own.length === 0
      ? html`<p>You haven’t posted a job yet.</p>`
      : html`${own.map((job) => html`<h2>${job.title}</h2><p>${stateOf(job, now)}</p>`)}`,
  );
}

/** Log-in page for the phone's browser, which doesn't have the app's session. */
const logInPage = () =>
  page(
    'Log in to see your jobs',
    html`<form method="post">
      <label for="email">Email</label>
      <input id="email" name="email" type="email" autocomplete="email" required>
      <label for="password">Password</label>
      <input id="password" name="password" type="password" autocomplete="current-password" required>
      <p><button>Log in</button></p>
    </form>`,
  );

/** The second step of the log-in, for accounts that have one. */
const codePage = (email: string, reference: string) =>
  page(
    'Enter your code',
    html`<form method="post">
      <p>We have sent you a code, to make sure that it is you.</p>
      <input type="hidden" name="email" value="${email}">
      <input type="hidden" name="reference" value="${reference}">
      <label for="code">Code</label>
      <input id="code" name="code" inputmode="numeric" autocomplete="one-time-code" required>
      <p><button>Log in</button></p>
    </form>`,
  );

async function logIn(form: URLSearchParams, world: World) {
  const read = (field: string) => form.get(field) ?? '';
  const reference = read('reference');
  if (reference) {
    const person = world.people.withEmail(read('email'));
    if (!person) throw wrongCode();
    oneTimeCodes(world).demand(person.id, LOG_IN, reference, read('code'));
    return pageOf(person, world);
  }
  const person = await authenticate(world, { email: read('email'), password: read('password') });
  if (!person.secondStep) return pageOf(person, world);
  return codePage(person.email, oneTimeCodes(world).send(person, LOG_IN, 'PHONE').reference);
}

/** What the website has about jobs, and the page of an employer. */
export const jobPages: readonly Route[] = [
  {
    method: 'GET',
    path: '/my-jobs',
    handle: (request, _, context) => {
      const caller = findPageCaller(request, context);
      return caller ? pageOf(caller, context.world) : logInPage();
    },
  },
  {
    method: 'POST',
    path: '/my-jobs',
    handle: async (request, _, { world }) => logIn(new URLSearchParams(await request.text()), world),
  },
  {
    method: 'GET',
    path: '/job/detail/:id',
    handle: (request, { id = '' }, context) => {
      const { title, company, place, description } = findOpen(id, request, context);
      return page(
        title,
        html`<p>${company}, ${place.city ?? place.zipcode}</p>
          <p style="white-space: pre-line">${description}</p>`,
      );
    },
  },
  {
    method: 'GET',
    path: '/jobs/learn-more',
    handle: () =>
      page(
        'Hire in your neighborhood',
        html`<p>Post a job in the app and reach people around you for 30 days.</p>
          <p>More than five jobs a month? Write to <a href="mailto:jobs@lindora.test">jobs@lindora.test</a>.</p>`,
      ),
  },
  {
    method: 'GET',
    path: '/employers/apply/:id',
    handle: (request, { id = '' }, context) => {
      const { title, company } = findOpen(id, request, context);
      return page(
        `${title} at ${company}`,
        html`<form method="post">
          <label for="name">Your name</label>
          <input id="name" name="name" autocomplete="name" maxlength="100" required>
          <label for="email">Email</label>
          <input id="email" name="email" type="email" autocomplete="email" maxlength="100" required>
          <label for="letter">Why you?</label>
          <input id="letter" name="letter" maxlength="${LONGEST_LETTER}">
          <p><button>Send application</button></p>
        </form>`,
      );
    },
  },
  {
    method: 'POST',
    path: '/employers/apply/:id',
    handle: async (request, { id = '' }, context) => {
      const { world } = context;
      const job = findOpen(id, request, context);
      const form = new URLSearchParams(await request.text());
      const [name, email, letter] = ['name', 'email', 'letter'].map((field) =>
        (form.get(field) ?? '').slice(0, LONGEST_LETTER).trim(),
      );
      if (!name || !email) throw notFound('Please tell who you are.');
      world.outbox.send({
        to: contactOf(job, world),
        subject: `${name} applies as ${job.title}`,
        text: [letter, `Answer to ${email}`].filter(Boolean).join('\n\n'),
      });
      return page('Thank you', html`<p>${job.company} has your application and will be in touch.</p>`);
    },
  },
];

function contactOf({ ownerId, company, apply }: Job, world: World) {
  if (apply.method === JobApplyMethod.Email && apply.value) return apply.value;
  const owner = ownerId && world.people.find(ownerId);
  return owner ? owner.email : `jobs@${company.toLowerCase().replace(/[^a-z0-9]+/g, '-')}.test`;
}
