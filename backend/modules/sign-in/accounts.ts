import { refusal } from '../../errors';
import { RateLimit } from '../../http/rateLimit';
import { isPassword } from '../../people/passwords';
import type { Person } from '../../people/person';
import { type World, worldState } from '../../world';

export interface Credentials {
  email: string;
  password: string;
}

/** Wrong passwords per address: enough for a forgetful person, too few for a guesser. */
const failures = worldState(({ clock }) => new RateLimit(clock, 10, 1));

/** The person behind an address and password, if the account may be used. */
export async function authenticate(world: World, { email, password }: Credentials): Promise<Person> {
  const address = email.trim().toLowerCase();
  // Attempts are counted before the password is checked, or any number could be made at once.
  if (!failures(world).allows(address)) {
    throw refusal({
      code: 'TOO_MANY_ATTEMPTS',
      title: 'Too many attempts',
      message: 'Please wait a minute before you try again, or reset your password.',
      status: 429,
    });
  }
  const person = world.people.withEmail(address);
  if (!(await isPassword(password, person?.passwordHash)) || !person) {
    throw refusal({
      code: 'INVALID_CREDENTIALS',
      title: "That didn't work",
      message: 'The email address or password is wrong.',
    });
  }
  failures(world).giveBack(address);
  requireOpenAccount(person);
  return person;
}

export function requireOpenAccount({ state }: Person) {
  if (state === 'deleted') {
    throw refusal({
      code: 'ACCOUNT_DELETED',
      title: 'Account deleted',
      message: 'This account was deleted. You can sign up again with another email address.',
    });
  }
  if (state === 'disabled') {
    throw refusal({
      code: 'ACCOUNT_DISABLED',
      title: 'Account closed',
      message: 'This account was closed because it broke the rules of the marketplace.',
      status: 403,
    });
  }
}
