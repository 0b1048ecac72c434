const { withInfoPlist } = require('expo/config-plugins');

/** Apple wants this text from every app whose packages could record sound, also if they never do. */
const text = 'Lindora asks for photos only, and records no sound.';

module.exports = (config) =>
  withInfoPlist(config, (result) => {
    result.modResults.NSMicrophoneUsageDescription = text;
    return result;
  });
