import { Image } from '@/kit/core/Image';
import { BuyingOutlined } from '@/kit/core/icons/BuyingOutlined';
import { Heart } from '@/kit/core/icons/Heart';
import { useTheme } from '@/kit/core/theme/useTheme';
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
