/** The ways in which a code reaches a person. */
export enum MfaType {
  Phone = 'PHONE',
  Email = 'EMAIL',
}

export interface MfaOptions {
  /** Phone option, with the last digits of the number. */
  phoneOption?: { redactedDisplayText?: string };
  emailOption?: { redactedDisplayText?: string };
}
