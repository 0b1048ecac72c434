/** What the stack asks of colours: whether a card can be seen through, and how strong a shadow is. */
export default function Color(value) {
  return {
    alpha(share) {
      if (share === undefined) return /^transparent$|[,/]\s*0(\.0+)?%?\s*\)$/.test(value) ? 0 : 1;
      return `color-mix(in srgb, ${value} ${share * 100}%, transparent)`;
    },
  };
}
