import { ItemDetailElementName } from './itemDetailNames';

/** The first photo has a name of its own. */
export const getAnalyticsElementNameForIndex = (index: number) =>
  index === 0
    ? ItemDetailElementName.MainPhoto
    : `${ItemDetailElementName.PhotoPrefix}${index}${ItemDetailElementName.PhotoSuffix}`;
