/** The reason of those who find theirs nowhere. They have to write what is wrong. */
export const NONE_OF_THE_ABOVE_REPORT_REASON_ID = '0';
