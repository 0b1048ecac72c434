/** Whether a text field has the focus. */
export const isTyping = (): boolean =>
  globalThis.document?.activeElement?.matches('input, textarea') ?? false;
