import type { ChosenFile } from './fileChooser';

export const chooseFiles = (types: readonly string[], multiple: boolean): Promise<ChosenFile[]> =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: types.join(),
      multiple,
      hidden: true,
    });
    const answer = () => {
      input.remove();
      resolve(
        Array.from(input.files ?? [], (file) => ({
          uri: URL.createObjectURL(file),
          name: file.name,
          type: file.type,
          size: file.size,
        })),
      );
    };
    input.addEventListener('cancel', answer);
    input.addEventListener('change', answer);
    // Safari on iPhones may forget a field outside of the page, and never tell what was chosen.
    document.body.append(input);
    input.click();
  });

export const chooseFile = async (types: readonly string[]): Promise<ChosenFile | undefined> =>
  (await chooseFiles(types, false))[0];
