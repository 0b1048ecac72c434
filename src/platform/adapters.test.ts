import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const exportedNames = (file: string) =>
  [...readFileSync(file, 'utf8').matchAll(/^export (?:const|class|enum|(?:async )?function) (\w+)/gm)].map(
    ([, name]) => name,
  );

const pairs = readdirSync(__dirname, { encoding: 'utf8', recursive: true })
  .filter((file) => /^[^.]+\.tsx?$/.test(file))
  .map((file) => [join(__dirname, file), join(__dirname, file.replace('.', '.web.'))] as const)
  // Some only fill gaps of the phone's runtime and export nothing.
  .filter(
    ([phoneForm, browserForm]) =>
      existsSync(browserForm) && /^export \w/m.test(readFileSync(phoneForm, 'utf8')),
  );

// The type checker reads the phone's forms only, so that a name missing in the browser would show there first.
test.each(pairs)('%s has all its names in the browser too', (phoneForm, browserForm) => {
  expect(exportedNames(phoneForm)).not.toEqual([]);
  expect(exportedNames(browserForm)).toEqual(expect.arrayContaining(exportedNames(phoneForm)));
});
