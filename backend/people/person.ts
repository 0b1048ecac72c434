/**
 * Somebody of the town. A field of type `User` or `UserProfile` is answered with this record; other domains add
 * their own fields to these types in their own resolvers, and keep their data under the person's id.
 */
export interface Person {
  id: number;
  /** The part of the e-mail address before the at sign, by which seeds and tests name people: "buyer". */
  account: string;
  name: string;
  /** As the person has written it; until then it is the first word of the name. */
  firstName?: string;
  email: string;
  emailConfirmed: boolean;
  /** Accounts of outside providers that open this one: "Google/robin". */
  signIns?: readonly string[];
  /** Absent for the neighbours, who can't log in, and for people who came through a provider. */
  passwordHash?: string;
  /** Ten digits. */
  phoneNumber?: string;
  phoneVerified: boolean;
  /** The name of a picture, see `pictureAddress`. */
  picture?: string;
  zipcode: string;
  /** The person has confirmed to live there. */
  placeVerified: boolean;
  /** Milliseconds. */
  joined: number;
  kind: 'private' | 'business' | 'dealer' | 'buyHerePayHereDealer';
  premium?: 'trial' | 'member';
  /** What a log-in asks for after the password: a code on one of two screens, or a link in a mail. */
  secondStep?: 'code' | 'olderCode' | 'confirmEmail';
  termsAccepted: boolean;
  /** Who deactivates an account comes back by logging in; a deleted or disabled one stays closed. */
  state: 'active' | 'deactivated' | 'deleted' | 'disabled';
  rating: { average: number; count: number };
  /** What others have praised, and how many of them: "Friendly". */
  compliments: Readonly<Record<string, number>>;
}
