import { invalidInput, refusal } from '../errors';

const LONGEST = 200;

/** An address as it is kept, or a refusal of what is none. */
export function readEmailAddress(text: string): string {
  const email = text.trim().toLowerCase();
  if (email.length > LONGEST || !/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) {
    throw invalidInput('Please enter a valid email address.');
  }
  return email;
}

export const emailInUse = () =>
  refusal({
    code: 'EMAIL_IN_USE',
    title: 'Email address in use',
    message: 'There is already an account with this email address.',
  });
