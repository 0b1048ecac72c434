const { readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Keeps these classes of a vendor in Android's release builds, which rename what is found by its name only and leave out
 * what nothing calls. Most packages say so themselves.
 */
module.exports = (config, classes) =>
  withDangerousMod(config, [
    'android',
    (result) => {
      const file = join(result.modRequest.platformProjectRoot, 'app', 'proguard-rules.pro');
      const contents = readFileSync(file, 'utf8');
      const rules = classes.map((name) => `-keep class ${name} { *; }\n`).join('');
      if (!contents.includes(rules)) writeFileSync(file, `${contents.trimEnd()}\n\n${rules}`);
      return result;
    },
  ]);
