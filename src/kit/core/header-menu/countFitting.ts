/** How many entries a row has room for, counted from its start; where not all fit, "More" needs a place as well. */
export function countFitting(widths: readonly number[], room: number, gap: number, moreWidth: number) {
  const ends: number[] = [];
  for (const width of widths) ends.push(width + (ends.length > 0 ? (ends.at(-1) ?? 0) + gap : 0));
  if ((ends.at(-1) ?? 0) <= room) return widths.length;
  return ends.filter((end) => end + gap + moreWidth <= room).length;
}
