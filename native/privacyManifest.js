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

const collect = (purpose) => (type) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  NSPrivacyCollectedDataTypeLinked: true,
  NSPrivacyCollectedDataTypeTracking: false,
  NSPrivacyCollectedDataTypePurposes: [`NSPrivacyCollectedDataTypePurpose${purpose}`],
});

/**
 * The part of an iPhone app's privacy manifest that nobody else knows. The reasons for which packages ask the system for
 * times and sizes are added when their pods are installed.
 */
module.exports = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: [
    ...forTheApp.map(collect('AppFunctionality')),
    ...forItsMakers.map(collect('Analytics')),
  ],
  NSPrivacyAccessedAPITypes: [],
};
