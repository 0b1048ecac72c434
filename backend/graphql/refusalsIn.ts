interface GraphqlAnswer {
  errors?: { extensions?: { code?: unknown } }[];
}

/** The codes of an answer's refusals. Messages stay out: they can repeat what was sent, passwords too. */
export function refusalsIn(answer: string): string[] {
  if (!answer.includes('"errors":[')) return [];
  const { errors = [] }: GraphqlAnswer = JSON.parse(answer);
  return errors.map(({ extensions }) => String(extensions?.code ?? "doesn't fit the schema"));
}
