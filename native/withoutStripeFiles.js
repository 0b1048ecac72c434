const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Leaves out Stripe's way to hand files to other Android apps, which this one never uses. It goes by the same address
 * as that of the web pages: Android keeps only one, and no page could take a photo.
 */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = AndroidConfig.Manifest.ensureToolsAvailable(result.modResults);
    const [application] = manifest.application;
    const name = 'com.reactnativestripesdk.StripeFileProvider';
    const others = (application.provider ?? []).filter(({ $ }) => $['android:name'] !== name);
    application.provider = [...others, { $: { 'android:name': name, 'tools:node': 'remove' } }];
    return result;
  });
