import type buildValueNames from './buildValueNames.json';
import { givenValues } from './givenValues';

const isText = (entry: [string, unknown]): entry is [string, string] => typeof entry[1] === 'string';

/** Values fixed when the app was built; app.config.js takes each of these names from the environment. */
export const Config: Readonly<Partial<Record<keyof typeof buildValueNames, string>>> = Object.fromEntries(
  Object.entries(givenValues).filter(isText),
);
