/**
 * Somebody of the town. A field of type `User` is answered with this record; other domains add their own fields to
 * `User` or `UserProfile` in their own resolvers, and keep their data under the person's id.
 */
export interface Person {
  id: number;
  /** The part of the e-mail address before the at sign, by which seeds and tests name people: "buyer". */
  account: string;
  name: string;
  email: string;
  /** Absent for the neighbours who can't log in. */
  passwordHash?: string;
  /** An address under "/images/", without a size. */
  picture?: string;
  /** Milliseconds. */
  joined: number;
}
