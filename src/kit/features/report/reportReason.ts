export interface ReportReason {
  label: string;
  value: string;
}

/** What the dialogs say of a report that has been sent. */
export interface ReportFormValues {
  note: string;
  blockUser: boolean;
}

/** Result of sending the report. */
export type ReportAnswer = { error?: { message: string } } | undefined;

/** The reason of those who find theirs nowhere. They have to write what is wrong. */
export const NONE_OF_THE_ABOVE_ID = '0';
