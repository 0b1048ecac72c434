/** Text in bars grows only a little with the phone's text size; the content below them grows fully. */
export const BAR_TEXT_GROWTH = 1.2;
