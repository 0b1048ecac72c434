import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDSeparator } from '@/kit/native/LDSeparator';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { ITEM_IMAGE_SIZE, MARGIN } from './sizes';

interface ListingHeaderProps {
  itemTitle: string | null | undefined;
  itemImageUrl: string | null | undefined;
}

/** Picture and title of the item that the return is about. */
export const ListingHeader = ({ itemTitle, itemImageUrl }: ListingHeaderProps) => (
  <LDStack direction="column" childSeparationStep={MARGIN}>
    <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={MARGIN}>
      <LDRemoteImage
        source={{ uri: itemImageUrl }}
        width={ITEM_IMAGE_SIZE}
        height={ITEM_IMAGE_SIZE}
        borderRadius={4}
        resizeMode="cover"
      />
      <LDText>{itemTitle}</LDText>
    </LDStack>
    <LDSeparator />
  </LDStack>
);
