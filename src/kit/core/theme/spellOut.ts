const SIDES = ['Top', 'Right', 'Bottom', 'Left'] as const;

const SHORTHANDS: Record<string, readonly string[]> = Object.fromEntries(
  (['margin', 'padding'] as const).flatMap((box) => [
    [box, SIDES.map((side) => box + side)],
    [`${box}Vertical`, [`${box}Top`, `${box}Bottom`]],
    [`${box}Horizontal`, [`${box}Right`, `${box}Left`]],
  ]),
);

const names = Object.keys(SHORTHANDS);

export const hasShorthand = (entry: unknown): entry is object =>
  typeof entry === 'object' && entry !== null && names.some((name) => name in entry);

/**
 * Writes margins and paddings side by side. React Native lets `paddingTop` win over `padding` wherever
 * they stand; spelled out, the later entry of a `cx` value wins, as it does for every other property.
 */
export function spellOut<S extends object>(entry: object): S {
  const result: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(entry)) {
    const sides = SHORTHANDS[name];
    if (!sides) result[name] = value;
    else
      for (const [index, side] of sides.entries()) result[side] = Array.isArray(value) ? value[index] : value;
  }
  return result as S;
}
