/** The field keeps the focus: whoever has pasted a password goes on with Enter. */
export const closeKeyboard = () => {};
