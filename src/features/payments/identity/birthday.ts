import { readDay } from '@/config/format/readDay';

const YOUNGEST = 13;

/** Eight digits, month first. Nothing for a day that there isn't. */
export const readBirthday = (digits: string) =>
  digits.length === 8 ? readDay(digits.slice(4) + digits.slice(0, 4)) : undefined;

/** People born later are too young. In years without a 29 February it is 1 March. */
export const getLatestEligibleBirthday = (today = new Date()) =>
  new Date(today.getFullYear() - YOUNGEST, today.getMonth(), today.getDate());
