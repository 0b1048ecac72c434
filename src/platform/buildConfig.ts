import Constants from 'expo-constants';

const isText = (entry: [string, unknown]): entry is [string, string] => typeof entry[1] === 'string';

/** A served browser build can be pointed at another backend without building it again. */
const { lindoraBuildValues = {} } = globalThis as { lindoraBuildValues?: Record<string, string> };

/** Values fixed when the app was built: the texts under `extra` in app.config.js. */
export const Config: Readonly<Partial<Record<string, string>>> = Object.fromEntries(
  Object.entries({ ...Constants.expoConfig?.extra, ...lindoraBuildValues }).filter(isText),
);
