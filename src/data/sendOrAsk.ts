/**
 * An answer can get lost after the server has done what it was asked. `findOut` then asks how things stand, and answers
 * nothing if it hasn't been done.
 */
export async function sendOrAsk<Sent, Found>(
  send: () => Promise<Sent>,
  findOut: () => Promise<Found | false | undefined>,
): Promise<Sent | Found> {
  try {
    return await send();
  } catch (error) {
    const found = await findOut().catch(() => undefined);
    if (!found) throw error;
    return found;
  }
}
