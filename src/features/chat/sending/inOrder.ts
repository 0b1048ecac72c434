/** The newest message on its way, by conversation. It outlives the screen, and so does what waits behind it. */
const underway = new Map<string, Promise<unknown>>();

/**
 * Sends one message after the other, as the server keeps the order in which they arrive. What waits behind one that
 * fails, fails too: it would overtake it.
 */
export function inOrder<Sent>(conversation: string, send: () => Promise<Sent>): Promise<Sent> {
  const previous = underway.get(conversation)?.catch(() => {
    throw new Error('The message before this one was not delivered');
  });
  const sending = previous ? previous.then(send) : send();
  const settle = () => {
    if (underway.get(conversation) === sending) underway.delete(conversation);
  };
  underway.set(conversation, sending);
  sending.then(settle, settle);
  return sending;
}
