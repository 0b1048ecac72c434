import type { RequestContext } from '../../context';
import { invalidInput, refusal } from '../../errors';
import { RateLimit } from '../../http/rateLimit';
import { emailInUse, readEmailAddress } from '../../people/emailAddress';
import { hashPassword } from '../../people/passwords';
import type { Person } from '../../people/person';
import { mailLinks } from '../../session/mailLinks';
import { type World, worldState } from '../../world';
import { authenticate, type Credentials } from './accounts';
import { signIn } from './logIn';
import { requireGoodPassword } from './newPassword';

const LONGEST_TEXT = 200;
const FIRST_ID = 1000;
const REPEATED_WITHIN = 10 * 60_000;

/** New accounts per device: enough for a family, too few for a machine. */
const newAccounts = worldState(({ clock }) => new RateLimit(clock, 20, 1));

export interface SignUp {
  name: string;
  email: string;
  password: string;
}

export async function signUpWithEmail(context: RequestContext, input: SignUp) {
  const { name, email, password } = input;
  requireGoodPassword(password);
  const known = await findRepeated(context.world, input);
  if (known) return signIn(context, known);
  const passwordHash = await hashPassword(password);
  const person = createAccount(context, { name, email, passwordHash });
  sendConfirmation(context, person);
  return signIn(context, person);
}

/** The answer to the first try can get lost: who comes back with the same password is the owner. */
async function findRepeated(world: World, credentials: Credentials): Promise<Person | undefined> {
  const joined = world.people.withEmail(credentials.email.trim().toLowerCase())?.joined ?? 0;
  if (world.clock.now() - joined > REPEATED_WITHIN) return undefined;
  return authenticate(world, credentials).catch(() => undefined);
}

type NewAccount = Pick<Person, 'name' | 'email'> & Partial<Pick<Person, 'passwordHash' | 'emailConfirmed'>>;

export function createAccount({ world, remoteAddress }: RequestContext, account: NewAccount): Person {
  const { people, clock } = world;
  const name = account.name.trim();
  if (name === '' || name.length > LONGEST_TEXT) throw invalidInput('Please enter your name.');
  const email = readEmailAddress(account.email);
  if (people.withEmail(email)) throw emailInUse();
  if (!newAccounts(world).allows(remoteAddress)) {
    throw refusal({
      code: 'TOO_MANY_ACCOUNTS',
      title: 'Too many new accounts',
      message: 'Several accounts were made on this device lately. Please try again later.',
      status: 429,
    });
  }
  const person: Person = {
    id: Math.max(FIRST_ID, ...people.all().map(({ id }) => id)) + 1,
    account: email,
    emailConfirmed: false,
    ...account,
    name,
    email,
    phoneVerified: false,
    zipcode: '',
    placeVerified: false,
    joined: clock.now(),
    kind: 'private',
    termsAccepted: true,
    state: 'active',
    rating: { average: 0, count: 0 },
    compliments: {},
  };
  people.add(person);
  return person;
}

/** With a challenge, the request that waits for it passes once the link is opened. */
export function sendConfirmation(
  { world, origin }: RequestContext,
  { id, email, name }: Person,
  challengeId?: string,
) {
  world.outbox.send({
    to: email,
    subject: 'Confirm your email address',
    text: `Hello ${name}, please confirm that this is your email address.`,
    link: origin + mailLinks(world).create({ page: 'confirm-email', userId: id, challengeId }),
  });
}
