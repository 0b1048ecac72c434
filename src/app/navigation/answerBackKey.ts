/** On a phone the navigation container answers the back key itself. */
export const answerBackKey = () => {};
