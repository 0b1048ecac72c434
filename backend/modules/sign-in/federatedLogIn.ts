import type { RequestContext } from '../../context';
import { refusal } from '../../errors';
import { emailInUse } from '../../people/emailAddress';
import type { Person } from '../../people/person';
import { requireOpenAccount } from './accounts';
import { signIn } from './logIn';
import { type Identity, type Provider, providers, readProvider } from './providers';
import { createAccount, sendConfirmation } from './signUp';

interface ProviderProof {
  state?: string | null;
  redirectUri?: string | null;
  accessToken?: string | null;
  oidcToken?: string | null;
  code?: string | null;
  /** JSON text: what Apple tells of a person, or what they have typed. */
  user?: string | null;
}

const SCOPES: Record<Provider, readonly string[]> = {
  Facebook: ['public_profile', 'email'],
  Google: ['profile', 'email'],
  Apple: ['name', 'email'],
};

const redirectUriOf = (origin: string) => `${origin}/signed-in`;

export function federatedLogInInfo({ world, origin }: RequestContext, name: string, clientType: string) {
  const provider = readProvider(name);
  return {
    scope: [...SCOPES[provider]],
    clientId: `lindora-${clientType.toLowerCase()}`,
    state: providers(world).createState(provider),
    redirectUri: redirectUriOf(origin),
  };
}

const proofOf = ({ accessToken, oidcToken, code }: ProviderProof) => accessToken ?? oidcToken ?? code ?? '';
const nameAt = (provider: Provider, { id }: Identity) => `${provider}/${id}`;

export function logInWithProvider(context: RequestContext, given: ProviderProof) {
  const { world, origin } = context;
  const text = proofOf(given);
  const { provider, identity, sharesEmail } = providers(world).read(text, given.state ?? '');
  if (given.redirectUri !== redirectUriOf(origin)) {
    throw refusal({ code: 'INVALID_PROOF', title: 'Unable to sign in', message: 'Please try again.' });
  }
  const outsideName = nameAt(provider, identity);
  const linked = world.people.all().find(({ signIns }) => signIns?.includes(outsideName));
  const known = linked ?? (sharesEmail ? confirmedOwner(context, identity.email) : undefined);
  if (known) requireOpenAccount(known);
  const person = known ?? signUp(context, identity, sharesEmail, given.user);
  if (!linked) link(person, outsideName);
  providers(world).spend(text, given.state ?? '');
  return { ...signIn(context, person), isSignUp: !known };
}

/** An address that nobody has confirmed proves nothing: whoever typed it first would share the account. */
function confirmedOwner({ world }: RequestContext, email: string) {
  const owner = world.people.withEmail(email);
  if (owner && !owner.emailConfirmed) throw emailInUse();
  return owner;
}

function signUp(context: RequestContext, identity: Identity, sharesEmail: boolean, user?: string | null) {
  const typed = readUser(user);
  const email = sharesEmail ? identity.email : typed.email;
  if (!email) {
    throw refusal({
      code: 'NO_EMAIL_PROVIDED',
      title: 'Email address needed',
      message: 'We need an email address for your account. Share it, or sign up by email.',
    });
  }
  const person = createAccount(context, {
    name: typed.name || identity.name,
    email,
    emailConfirmed: sharesEmail,
  });
  if (!sharesEmail) sendConfirmation(context, person);
  return person;
}

function readUser(text?: string | null) {
  try {
    const { name, email } = JSON.parse(text ?? '{}');
    return { name: `${name?.firstName ?? ''} ${name?.lastName ?? ''}`.trim(), email: String(email ?? '') };
  } catch {
    return { name: '', email: '' };
  }
}

function link(person: Person, outsideName: string) {
  person.signIns = [...(person.signIns ?? []), outsideName];
}

export function connectFacebook(context: RequestContext, given: ProviderProof) {
  const caller = context.requireUser();
  const text = proofOf(given);
  const { provider, identity } = providers(context.world).read(text);
  const outsideName = nameAt(provider, identity);
  const owner = context.world.people.all().find(({ signIns }) => signIns?.includes(outsideName));
  if (provider !== 'Facebook' || (owner && owner !== caller)) {
    throw refusal({
      code: 'FACEBOOK_IN_USE',
      title: 'Unable to connect',
      message: 'This Facebook account belongs to somebody else here.',
    });
  }
  if (!owner) link(caller, outsideName);
  providers(context.world).spend(text);
}
