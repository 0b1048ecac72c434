const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod, withPlugins } = require('expo/config-plugins');
const overrule = require('./overrule');

const domains = ['root', 'file', 'database', 'sharedpref', 'external'];
const exclude = domains.map((domain) => `    <exclude domain="${domain}" />`).join('\n');

const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${exclude}
  </cloud-backup>
  <device-transfer>
${exclude}
  </device-transfer>
</data-extraction-rules>
`;

const withRules = (config) =>
  withDangerousMod(config, [
    'android',
    (result) => {
      const folder = join(result.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'data_extraction_rules.xml'), rules);
      return result;
    },
  ]);

const attributes = {
  'android:allowBackup': 'false',
  'android:fullBackupContent': 'false',
  // From Android 12 on, only these rules keep data from a new phone that is set up beside the old one.
  'android:dataExtractionRules': '@xml/data_extraction_rules',
};

const withAttributes = (config) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(result.modResults);
    overrule(manifest.application[0], attributes);
    return result;
  });

/**
 * Keeps what Android stores for the app on this phone. A new phone would get keychain entries that only the old one can
 * read, and fail at them with each start.
 */
module.exports = (config) => withPlugins(config, [withRules, withAttributes]);
