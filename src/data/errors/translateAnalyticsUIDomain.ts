/** The `ui` part of a live event. */
export const translateAnalyticsUIDomain = (screenName: string | null | undefined) =>
  screenName ? { screen_name: screenName } : undefined;
