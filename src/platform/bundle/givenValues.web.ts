import Constants from 'expo-constants';

/** A served browser build can be pointed at another backend without building it again. */
const { lindoraBuildValues = {} } = globalThis as { lindoraBuildValues?: Record<string, string> };

export const givenValues: Record<string, unknown> = { ...Constants.expoConfig?.extra, ...lindoraBuildValues };
