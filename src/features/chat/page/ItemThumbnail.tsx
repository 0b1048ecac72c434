import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';

export interface ItemThumbnailProps {
  src?: string | null;
  /** The item's title. */
  alt: string;
}

/** Photo of what the conversation is about, in its header. */
export const ItemThumbnail = ({ src, alt, onClick }: ItemThumbnailProps & { onClick?: () => void }) => (
  <ButtonBase aria-label={alt} onClick={onClick}>
    <Image src={src} variant="rounded" cx={{ width: 48, height: 48 }} />
  </ButtonBase>
);
