/**
 * An answer can get lost after the server has done what it was asked. `findOut` then asks how things stand, and answers
 * nothing if it hasn't been done. What is done already by another phone counts as well, unless `isLost` says otherwise: for
 * what people have written, which isn't what stands there then.
 */
export async function sendOrAsk<Sent, Found>(
  send: () => Promise<Sent>,
  findOut: () => Promise<Found | false | undefined>,
  isLost: (error: unknown) => boolean = () => true,
): Promise<Sent | Found> {
  try {
    return await send();
  } catch (error) {
    if (!isLost(error)) throw error;
    const found = await findOut().catch(() => undefined);
    if (!found) throw error;
    return found;
  }
}
