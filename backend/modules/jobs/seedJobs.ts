import { JobApplyMethod, WageRate } from '@/graphql/generated/schema';
import { BACKGROUNDS, type Background, pictureName } from '../../pictures/pictureName';
import { seededRandom } from '../../seededRandom';
import type { World } from '../../world';
import { findZipcode } from '../location/geocoder';
import { type Job, LIFETIME } from './job';
import type { EmployerSeed } from './seeds/employer';
import { town } from './seeds/town';
import { works } from './seeds/works';

const FIRST_ID = 5001;
const DAY = 86_400_000;

export function seedJobs({ people, clock }: World): Job[] {
  const now = clock.now();
  const posts = [...town, ...works].flatMap((employer) => employer.jobs.map((seed) => ({ employer, seed })));
  return posts.map(({ employer, seed }, index): Job => {
    const place = findZipcode(employer.zipcode);
    if (!place) throw new Error(`"${employer.company}" lies nowhere.`);
    // Jobs of one day were posted one after another.
    const posted = now - seed.days * DAY - index * 60_000;
    const [minimum, maximum] = seed.pay ?? [];
    return {
      id: String(FIRST_ID + index),
      ownerId: employer.owner ? people.named(employer.owner).id : undefined,
      title: seed.title,
      company: employer.company,
      logo: employer.logo && pictureName(employer.logo, wallOf(employer.company)),
      description: describe(employer, seed),
      disciplineId: seed.discipline,
      type: seed.type ?? 'FULL_TIME',
      place,
      wage: minimum === undefined ? undefined : { rate: seed.rate ?? WageRate.Hourly, minimum, maximum },
      labels: (seed.labels ?? []).map((text) => ({ text, isUrgent: text === 'Urgently hiring' })),
      apply: readApplication(seed),
      posted,
      expires: posted + LIFETIME * DAY,
      isReviewed: true,
    };
  });
}

const readApplication = ({ email, phone }: EmployerSeed['jobs'][number]): Job['apply'] => {
  if (email) return { method: JobApplyMethod.Email, value: email };
  return phone ? { method: JobApplyMethod.Phone, value: phone } : { method: JobApplyMethod.Website };
};

const list = (lines: readonly string[]) => lines.map((line) => `• ${line}`).join('\n');

const describe = (
  { company, about, perks }: EmployerSeed,
  { tasks, wants }: EmployerSeed['jobs'][number],
): string =>
  [
    `${company}: ${about}`,
    `What you’ll do\n${list(tasks)}`,
    `What you bring\n${wants}`,
    `What you get\n${list(perks)}`,
  ].join('\n\n');

function wallOf(company: string): Background {
  const walls = Object.keys(BACKGROUNDS) as Background[];
  return walls[Math.floor(seededRandom(company)() * walls.length)] ?? 'cream';
}
