/** A component that can't be drawn once it has an error. */
export function ThrowErrorComponent({ error }: { error?: Error }) {
  if (error) throw error;
  return null;
}
