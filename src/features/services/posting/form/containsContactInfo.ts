const CONTACT_INFO = [
  // An e-mail address.
  /[\w.-]+@[\w-]+\.[\w.-]+/,
  // A phone number, in brackets or in groups.
  /(\(\d{3}\)[\s-]?\d{3}[\s-]?|\d{3}[\s-]\d{3}[\s-])\d{3,4}(?!\d)/,
  // A web address.
  /(https?:\/\/|www\.)[\w.-]+\.[\w.-]+/i,
  /\w\.com(?!\w)/i,
];

/** Whether a text would lead customers past the app. */
export const containsContactInfo = (text: string) => CONTACT_INFO.some((pattern) => pattern.test(text));
