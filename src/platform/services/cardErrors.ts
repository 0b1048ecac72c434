export const CARD_ERROR_CODE = 'com.stripe.lib:StripeErrorCodeKey';
export const CARD_ERROR_MESSAGE = 'com.stripe.lib:ErrorMessageKey';
export const IDENTITY_ERROR_CODE = 'STRIPE_KYC_TOKENIZE_ERROR';

/** Forms show the message at the field that the code is about. */
export const refuseCard = (code?: string, message?: string) =>
  Object.assign(new Error(`Card refused: ${code}`), {
    userInfo: { [CARD_ERROR_CODE]: code, [CARD_ERROR_MESSAGE]: message },
  });

export const refuseIdentity = () =>
  Object.assign(new Error('Identity refused'), { code: IDENTITY_ERROR_CODE });
