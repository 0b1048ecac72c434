import { safeJSONParse } from '@/state/storage/safeJSONParse';

/** Template fields that the app understands, of an ad that comes as a list of names and values. */
const FIELD_NAMES = [
  'advertiser_name',
  'advertiser_logo',
  'ld_user_rating_count',
  'ld_user_rating_score',
  'user_rating_score',
  'user_rating_variant',
  'business_signifier',
  'listing_tiles',
  'ld_flag',
  'title',
  'description',
  'price',
  'seller_name',
  'image',
  'image_url',
  'hero_image_url',
  'cta_yes',
  'mileage',
  'sponsored_label',
  'ad_label',
  'disclaimer_text',
  'condition',
  'ad_network',
  'ad_request_id',
  'render_location',
] as const;

const TILE_FIELD_NAMES = [
  'click_through_url',
  'image_height',
  'image_url',
  'image_width',
  'listing_id',
  'listing_title',
  'listing_price',
  'listing_vehicle_miles',
] as const;

type CamelCase<Name extends string> = Name extends `${infer Head}_${infer Tail}`
  ? `${Head}${Capitalize<CamelCase<Tail>>}`
  : Name;

type Fields<Names extends readonly string[]> = { [Name in CamelCase<Names[number]>]?: string };

const toCamelCase = (name: string) => name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());

const read = <Names extends readonly string[]>(
  names: Names,
  entries: readonly (readonly [string, unknown])[],
) =>
  Object.fromEntries(
    entries.flatMap(([name, value]) =>
      names.includes(name) && value ? [[toCamelCase(name), String(value)]] : [],
    ),
  ) as Fields<Names>;

/** Template fields under the app's own names. Unknown and empty ones are left out. */
export const getTemplateInfo = (
  data: readonly { key: string | null; value: string | null }[] | null | undefined,
) =>
  read(
    FIELD_NAMES,
    (data ?? []).map(({ key, value }) => [key ?? '', value]),
  );

/** One of the listings that an ad shows. */
export type NativeListingTile = Fields<typeof TILE_FIELD_NAMES>;

/** The listings that a template field holds; nothing for a text without a list. */
export function parseListingTiles(text: string | undefined): NativeListingTile[] {
  const tiles = safeJSONParse<unknown>(text);
  if (!Array.isArray(tiles)) return [];
  return tiles.map((tile: unknown) => read(TILE_FIELD_NAMES, Object.entries(Object(tile))));
}

export const parsePictureUrl = (text: string | undefined): string | undefined => {
  const { url }: { url?: unknown } = Object(safeJSONParse<unknown>(text));
  return typeof url === 'string' ? url : undefined;
};
