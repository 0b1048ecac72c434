import Constants from 'expo-constants';

const isText = (entry: [string, unknown]): entry is [string, string] => typeof entry[1] === 'string';

/** Values fixed when the app was built: the texts under `extra` in app.config.js. */
export const Config: Readonly<Partial<Record<string, string>>> = Object.fromEntries(
  Object.entries(Constants.expoConfig?.extra ?? {}).filter(isText),
);
