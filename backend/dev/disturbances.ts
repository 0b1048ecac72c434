import type { GraphQLError } from 'graphql';
import { HEADER_CAPTCHA_TOKEN } from '@/config/headers/names';
import type { RequestContext } from '../context';
import { blocked, forbidden, gone, notFound, refusal, serverFault, unauthenticated } from '../errors';
import { ConnectionLost } from '../http/nodeServer';
import { json, text } from '../http/respond';
import { captchas } from '../session/captchas';
import { challenges } from '../session/challenges';
import { worldState } from '../world';

/** What may happen to an operation on its way: an answer in its place, or nothing if it goes on. */
type Effect = (context: RequestContext, operation: string) => Response | undefined | Promise<undefined>;

const SLOW = 3000;

const refuse =
  (create: () => GraphQLError): Effect =>
  () =>
    json({ errors: [create()] });

const demandCaptcha: Effect = ({ world, headers }) => {
  if (captchas(world).accept(headers.get(HEADER_CAPTCHA_TOKEN) ?? '')) return undefined;
  return json({
    errors: [
      refusal({
        code: 'CAPTCHA_REQUIRED',
        title: 'One more step',
        message: 'Please show that you are human.',
      }),
    ],
  });
};

/** Demands a proof from people who are signed in; others can't prove anything, and pass. */
const demandProof =
  (code: 'MFA_REQUIRED' | 'EMAIL_VERIFICATION_REQUIRED', message: string): Effect =>
  ({ world, caller }, operation) => {
    if (!caller || challenges(world).usePass(caller.id, operation)) return undefined;
    const challengeId = challenges(world).open(caller.id, operation);
    return json({ errors: [refusal({ code, title: 'Verify your account', message, challengeId })] });
  };

interface EffectChoice {
  label: string;
  run: Effect;
  isDemand?: true;
}

const CHOICES = {
  slow: {
    label: 'takes 3 seconds',
    run: () => new Promise<undefined>((resolve) => setTimeout(resolve, SLOW)),
  },
  fail: { label: 'fails with a server error', run: refuse(serverFault) },
  lost: {
    label: 'loses its connection',
    run: () => {
      throw new ConnectionLost();
    },
  },
  status500: { label: 'is answered with status 500', run: () => text('Internal server error', 500) },
  html: {
    label: 'is answered with a web page',
    run: () => new Response('<h1>Bad gateway</h1>', { headers: { 'content-type': 'text/html' } }),
  },
  captcha: { label: 'demands a captcha', run: demandCaptcha, isDemand: true },
  code: {
    label: 'demands a one-time code',
    run: demandProof('MFA_REQUIRED', 'Please enter the code that we send you.'),
    isDemand: true,
  },
  confirmEmail: {
    label: 'demands a confirmed email address',
    run: demandProof('EMAIL_VERIFICATION_REQUIRED', 'Please confirm your email address first.'),
    isDemand: true,
  },
  unauthenticated: { label: 'is refused as signed out', run: refuse(unauthenticated) },
  status403: { label: 'is refused with 403', run: refuse(forbidden) },
  status404: { label: 'is refused with 404', run: refuse(notFound) },
  status410: { label: 'is refused with 410', run: refuse(gone) },
  status429: {
    label: 'is refused as too fast',
    run: refuse(() =>
      refusal({
        code: '429',
        title: 'Not so fast',
        message: "You're sending a lot of messages. Please wait a moment.",
        status: 429,
      }),
    ),
  },
  status1020: { label: 'is refused with 1020', run: refuse(blocked) },
} as const satisfies Record<string, EffectChoice>;

type EffectName = keyof typeof CHOICES;

export const EFFECTS: Record<EffectName, EffectChoice> = CHOICES;

export const isEffect = (name: unknown): name is EffectName =>
  typeof name === 'string' && Object.hasOwn(EFFECTS, name);

interface Disturbance {
  /** The name of an operation, or "*" for every one. */
  operation: string;
  effect: EffectName;
  /** Meets one operation only; a demand stays until it has been met. */
  once: boolean;
}

/** Disturbances that are chosen on the development page, to see how the app copes. */
export const disturbances = worldState(() => new Set<Disturbance>());

export async function disturb(context: RequestContext, operation: string): Promise<Response | undefined> {
  const active = disturbances(context.world);
  for (const disturbance of active) {
    if (disturbance.operation !== '*' && disturbance.operation !== operation) continue;
    const { run, isDemand } = EFFECTS[disturbance.effect];
    if (disturbance.once && !isDemand) active.delete(disturbance);
    const answer = await run(context, operation);
    if (answer) return answer;
    if (disturbance.once) active.delete(disturbance);
  }
  return undefined;
}
