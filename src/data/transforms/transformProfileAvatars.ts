interface Picture {
  url: string | null;
  width: number | null;
  height: number | null;
}

/** An avatar in one size: an address for people, a picture record for stores. */
type Entry = string | Picture | null;

interface Pictured {
  avatars?: { __typename?: string; small?: Entry; medium?: Entry; large?: Entry } | null;
}

function toPicture(entry: Entry | undefined): Picture | null {
  if (!entry) return null;
  if (typeof entry === 'string') return { url: entry, width: null, height: null };
  return { url: entry.url, width: entry.width, height: entry.height };
}

export const transformProfileAvatars = ({ avatars }: Pictured) => ({
  small: toPicture(avatars?.small),
  medium: toPicture(avatars?.medium),
  large: toPicture(avatars?.large),
});
