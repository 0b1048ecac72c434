import type { RequestRentalAvailabilityInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { invalidInput, notFound, refusal } from '../../errors';
import { RateLimit } from '../../http/rateLimit';
import { readEmailAddress } from '../../people/emailAddress';
import { worldState } from '../../world';
import { buildingOf, findUnit } from './buildings';

const LONGEST_NAME = 120;
const LONGEST_MESSAGE = 200;

const pace = worldState(({ clock }) => new RateLimit(clock, 10, 1));

/** Writes to the leasing agent of a home, for anybody who leaves an address. */
export function requestAvailability(input: RequestRentalAvailabilityInput, { world }: RequestContext) {
  const unit = findUnit(input.unitId);
  if (!unit || unit.state === 'GONE') throw notFound('This home is no longer for rent.');
  const email = readEmailAddress(input.email);
  const name = [input.firstName, input.lastName].map(readName).join(' ');
  const message = input.message ?? '';
  if (message.length > LONGEST_MESSAGE) throw invalidInput('Please write a shorter message.');
  if (!pace(world).allows(email)) {
    throw refusal({
      code: 'TOO_MANY_REQUESTS',
      title: 'That was a lot of requests',
      message: 'Please wait a few minutes before you write to the next leasing agent.',
      status: 429,
    });
  }
  const building = buildingOf(unit);
  const letter = {
    to: `leasing@${building.id}.test`,
    subject: [`${name} asks about`, building.name, unit.name].filter(Boolean).join(' '),
    text: [message, `${name}, ${email}`].filter(Boolean).join('\n\n'),
  };
  // The agent gets the same request once: it comes again when its answer got lost.
  const isRepeated = world.outbox
    .list()
    .some(
      ({ to, subject, text, sent }) =>
        [to, subject, text].join() === [letter.to, letter.subject, letter.text].join() &&
        sent > world.clock.ago({ minutes: 2 }),
    );
  if (!isRepeated) world.outbox.send(letter);
  return { success: true };
}

function readName(text: string) {
  const name = text.trim();
  if (name === '' || name.length > LONGEST_NAME) throw invalidInput('Please enter your name.');
  return name;
}
