const { onPhones } = require('./services');

/** What the app learns of the people who use it, by Apple's names. Packages say for themselves what they collect. */
const forTheApp = [
  'Name',
  'EmailAddress',
  'PhoneNumber',
  'PhysicalAddress',
  'PreciseLocation',
  'PhotosorVideos',
  'EmailsOrTextMessages',
  'OtherUserContent',
  'PurchaseHistory',
  'UserID',
  'DeviceID',
];
const forItsMakers = ['SearchHistory', 'ProductInteraction', 'CrashData', 'PerformanceData'];

/** Ads, and those who count what ads bring, know a phone again in other companies' apps. */
const isTracked = (type) =>
  type === 'DeviceID' && ['appsFlyer', 'googleAds'].some((name) => onPhones.connected.includes(name));

const collect = (purpose) => (type) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: isTracked(type),
  NSPrivacyCollectedDataTypePurposes: [purpose, ...(isTracked(type) ? ['ThirdPartyAdvertising'] : [])].map(
    (name) => `NSPrivacyCollectedDataTypePurpose${name}`,
  ),
});

/**
 * The part of an iPhone app's privacy manifest that nobody else knows. The reasons for which packages ask the system for
 * times and sizes are added when their pods are installed.
 */
module.exports = {
  // Apple takes "true" only with addresses, which iPhones then block for all who don't want to be tracked: no ad would come.
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: [
    ...forTheApp.map(collect('AppFunctionality')),
    ...forItsMakers.map(collect('Analytics')),
  ],
  NSPrivacyAccessedAPITypes: [],
};
