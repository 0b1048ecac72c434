import { invalidInput } from './errors';

/** What somebody has typed, without blanks around it. Far more than anybody would write there is refused. */
export function typedText(text: string | null | undefined, longest: number): string {
  const typed = text?.trim() ?? '';
  if (typed.length > longest) throw invalidInput(`Please write no more than ${longest} characters.`);
  return typed;
}
