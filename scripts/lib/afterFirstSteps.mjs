/**
 * What a browser holds that has been asked where its owner searches: the app opens Home there at once, and with it
 * whatever address it is given. For Playwright's `storageState`.
 */
export const afterFirstSteps = (origin) => ({
  cookies: [],
  origins: [
    {
      origin,
      localStorage: [
        {
          name: 'async/ONBOARDING_STATE_STORAGE_KEY',
          value: JSON.stringify({ steps: { searchLocation: { completed: true } } }),
        },
        // Otherwise the first chat that somebody leaves leads to the premium membership.
        {
          name: 'async/PREMIUM_TAKEOVER_ENGAGEMENT_INTERVAL_KEY',
          value: JSON.stringify({ suspended: true }),
        },
      ],
    },
  ],
});
