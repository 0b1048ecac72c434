export const clipboard = {
  getText: (): Promise<string> => navigator.clipboard.readText(),
  setText: (text: string): Promise<void> => navigator.clipboard.writeText(text),
};
