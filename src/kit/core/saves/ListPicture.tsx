import { Image } from '../Image';
import { BuyingOutlined } from '../icons/BuyingOutlined';
import { Heart } from '../icons/Heart';
import { useTheme } from '../theme/useTheme';
import type { SavedListRecord } from './savedList';

/** The cover of a list; without one, what the list is for. */
export function ListPicture({ list }: { list: SavedListRecord }) {
  const { paintbrushRed } = useTheme().palette.common;
  const src = list.image.src.trim();
  const isEmptyQuickSave = list.default && list.itemCount === 0;
  if (src && !isEmptyQuickSave) {
    return <Image src={src} variant="rounded" cx={{ width: '100%', height: '100%' }} />;
  }
  return list.default ? <Heart htmlColor={paintbrushRed} /> : <BuyingOutlined />;
}
