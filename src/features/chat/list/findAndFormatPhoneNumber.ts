/** Phone numbers have exactly ten digits; prices, order numbers and ZIP codes have more or fewer. */
const PHONE_NUMBER = /(?<!\d)\(?(\d{3})\)?[-. ]?(\d{3})[-. ]?(\d{4})(?!\d)/g;

export const findAndFormatPhoneNumber = (text: string) => text.replace(PHONE_NUMBER, '($1)-$2-$3');
