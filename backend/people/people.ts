import { notFound } from '../errors';
import type { Person } from './person';

export class People {
  private readonly byId = new Map<number, Person>();

  constructor(people: readonly Person[]) {
    for (const person of people) this.add(person);
  }

  add(person: Person) {
    this.byId.set(person.id, person);
  }

  all(): Person[] {
    return [...this.byId.values()];
  }

  /** Ids reach the backend as numbers and as texts. */
  find(id: number | string): Person | undefined {
    return this.byId.get(Number(id));
  }

  get(id: number): Person {
    const person = this.byId.get(id);
    if (!person) throw notFound('This person has no account any more.');
    return person;
  }

  /** For seeds: the person behind "seller"; a misspelt name ends the start. */
  named(account: string): Person {
    const person = this.all().find((one) => one.account === account);
    if (!person) throw new Error(`No seeded person is called "${account}".`);
    return person;
  }

  withEmail(email: string): Person | undefined {
    const wanted = email.trim().toLowerCase();
    return this.all().find((person) => person.email.toLowerCase() === wanted);
  }
}
