import type { ChosenFile } from './fileChooser';

export const chooseFile = (types: readonly string[]): Promise<ChosenFile | undefined> =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: types.join() });
    input.addEventListener('cancel', () => resolve(undefined));
    input.addEventListener('change', () => {
      const file = input.files?.[0];
      if (!file) return resolve(undefined);
      const { name, type, size } = file;
      resolve({ uri: URL.createObjectURL(file), name, type, size });
    });
    input.click();
  });
