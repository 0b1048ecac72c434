/** Stands for the id of an alert that is being created. It must never be sent: presses wait for the real one. */
export const TEMP_ID = 'temp-id';

/** Search alert conflict: the title of the error with which the server refuses an alert. */
export const SEARCH_ALERT_CONFLICT_ERROR_MESSAGE = 'Alert already exists';
export const SEARCH_ALERT_LIMIT_REACHED_ERROR_MESSAGE = 'Search alert limit exceeded';

/** Similar items alert conflict: the message of the error with which the server refuses an alert. */
export const SIMILAR_ITEMS_ALERT_CONFLICT_ERROR_MESSAGE = 'Saved search already exists';
export const SIMILAR_ITEMS_ALERT_LIMIT_REACHED_ERROR_MESSAGE =
  'You have exceeded the limit for alerts, please delete older alerts';

/** Search alerts come after the results; the first few results leave their place empty. */
export const MINIMUM_PRIOR_ELEMENTS_TO_SHOW_SEARCH_ALERT_FOOTER = 9;
export const SEARCH_ALERT_FEED_TILE_HEIGHT = 260;
