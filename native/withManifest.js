const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const overrule = require('./overrule');

/** Android says only for the kinds of links listed here whether another app opens them. */
const links = ['tel', 'mailto', 'geo', 'market'];

const query = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

/**
 * Google Play would hide the app from whoever has no camera at the back, as it may ask for one. Android takes what a single
 * package needs for needed by all, unless told which one wins.
 */
const dispensable = ['android.hardware.camera', 'android.hardware.camera.autofocus'];

const schemesOf = ({ data = [] }) => data.map(({ $ }) => $['android:scheme']);

/** What no package adds to Android's manifest by itself. */
module.exports = (config, { allowsPlainHttp }) =>
  withAndroidManifest(config, (result) => {
    const { modResults } = result;
    const [queries = {}, ...others] = modResults.manifest.queries;
    const known = queries.intent ?? [];
    const missing = links.filter((link) => !known.flatMap(schemesOf).includes(link));
    modResults.manifest.queries = [{ ...queries, intent: [...known, ...missing.map(query)] }, ...others];

    modResults.manifest['uses-feature'] = dispensable.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false', 'tools:replace': 'android:required' },
    }));

    overrule(AndroidConfig.Manifest.getMainApplicationOrThrow(modResults), {
      'android:usesCleartextTraffic': String(allowsPlainHttp),
      // Android would turn its own lists and fields round on phones set to Arabic or Hebrew, while the app speaks English.
      'android:supportsRtl': 'false',
    });
    return result;
  });
