/** Stands for the id of an alert that is being created. It must never be sent: presses wait for the real one. */
export const TEMP_ID = 'temp-id';

/** How the server refuses an alert for a search: by the title of its error. */
export const SEARCH_ALERT_CONFLICT_ERROR_MESSAGE = 'Alert already exists';
export const SEARCH_ALERT_LIMIT_REACHED_ERROR_MESSAGE = 'Search alert limit exceeded';

/** And one for items like another: by the message. */
export const SIMILAR_ITEMS_ALERT_CONFLICT_ERROR_MESSAGE = 'Saved search already exists';
export const SIMILAR_ITEMS_ALERT_LIMIT_REACHED_ERROR_MESSAGE =
  'You have exceeded the limit for alerts, please delete older alerts';

/** Alerts come after the results; the first few results leave their place empty. */
export const MINIMUM_PRIOR_ELEMENTS_TO_SHOW_SEARCH_ALERT_FOOTER = 9;
export const SEARCH_ALERT_FEED_TILE_HEIGHT = 260;
