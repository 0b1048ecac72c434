/** The fields of a JSON body; none if it holds anything but an object. */
export async function readJson(request: Request): Promise<Partial<Record<string, unknown>>> {
  const body: unknown = JSON.parse((await request.text()) || '{}');
  return typeof body === 'object' && body !== null ? { ...body } : {};
}
