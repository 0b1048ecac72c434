/** The value of a JSON text, or the fallback where the text is missing or damaged. */
export function safeJSONParse<Value>(text: string | null | undefined): Value | undefined;
export function safeJSONParse<Value>(text: string | null | undefined, fallback: Value): Value;
export function safeJSONParse<Value>(text: string | null | undefined, fallback?: Value) {
  if (!text) return fallback;
  try {
    return JSON.parse(text) as Value;
  } catch {
    return fallback;
  }
}
