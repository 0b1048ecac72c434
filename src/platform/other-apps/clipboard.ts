import { getStringAsync, setStringAsync } from 'expo-clipboard';

export const clipboard = {
  getText: (): Promise<string> => getStringAsync(),
  setText: async (text: string): Promise<void> => {
    await setStringAsync(text);
  },
};
