import { refusal } from '../../errors';
import type { Person } from '../../people/person';

const LONGEST = 30;

/** Businesses have only one name. */
export const firstNameOf = ({ firstName, name, kind }: Person) =>
  firstName ?? (kind === 'private' ? (name.split(' ')[0] ?? name) : name);

/** Changes the first name; the family name stays. */
export function changeFirstName(person: Person, text: string) {
  const firstName = text.trim();
  if (firstName === '' || firstName.length > LONGEST) {
    throw refusal({
      code: 'INVALID_NAME',
      title: 'Please choose another name',
      message: `Please enter a name of up to ${LONGEST} characters.`,
    });
  }
  person.name = firstName + person.name.slice(firstNameOf(person).length);
  person.firstName = firstName;
}
