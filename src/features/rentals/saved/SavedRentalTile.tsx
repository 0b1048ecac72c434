import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { Image } from '@/kit/core/Image';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { SkeletonBox, SkeletonImage, SkeletonText } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { RentalDetailLabel } from '../detail/sections/RentalDetailLabel';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { UNIT_FACTS, useRentalUnitInfo } from '../useRentalUnitInfo';
import { useRentText } from '../useRentText';
import { savedMessages as messages } from './saved.messages';
import { useDeleteSavedRentalDialog } from './useDeleteSavedRentalDialog';
import type { SavedRental } from './useGetSavedRentals';

interface SavedRentalTileProps {
  rental: SavedRental;
  onDelete: (rental: SavedRental) => void;
}

/** A home that somebody has put aside. */
export function SavedRentalTile({ rental, onDelete }: SavedRentalTileProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { screenName } = useScreen();
  const { trackRentalTileClick } = useRentalsAnalytics();
  const { navigateToSavedRentalDetail } = useRentalsNavigation();
  const { openDeleteSavedRentalDialog } = useDeleteSavedRentalDialog();
  const rent = useRentText(rental);
  const info = useRentalUnitInfo({ keys: UNIT_FACTS, rental });

  function open() {
    trackRentalTileClick({ rental, screenName });
    navigateToSavedRentalDetail({
      id: rental.id,
      propertyId: rental.property?.id,
      rental,
      analyticsData: { viewOrigin: screenName },
    });
  }

  return (
    <Box testId="SavedRentalTile">
      <Box cx={styles.row}>
        <ButtonBase onClick={open} cx={styles.rental}>
          <Image src={rental.image?.thumbnail} alt={formatMessage(messages.imageAlt)} cx={styles.image} />
          <Box cx={styles.texts}>
            <RentalDetailLabel available={rental.available} />
            {rent && <Text variant="primaryBody1">{rent}</Text>}
            <Text variant="secondaryBody2">{info}</Text>
          </Box>
          <ChevronRightOutlined />
        </ButtonBase>
        <Button
          variant="flat"
          size="small"
          onClick={() => openDeleteSavedRentalDialog(() => onDelete(rental))}
          cx={styles.delete}
          testId="DeleteButton"
        >
          {formatMessage(messages.delete)}
        </Button>
      </Box>
      <Divider />
    </Box>
  );
}

export function SavedRentalTileLoader() {
  const styles = useStyles();
  return (
    <Box cx={[styles.row, styles.rental]}>
      <SkeletonImage width={IMAGE_SIZE} height={IMAGE_SIZE} />
      <Box cx={styles.texts}>
        <SkeletonText width={100} />
        <SkeletonText width={135} />
        <SkeletonText width={130} />
        <SkeletonBox width={70} height={16} borderRadius={4} />
      </Box>
    </Box>
  );
}

const IMAGE_SIZE = 96;

const useStyles = makeStyles(({ spacing }) => ({
  row: { padding: spacing(2) },
  rental: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  texts: { flex: 1, minWidth: 0, gap: spacing(0.5) },
  /** Its word, not its larger touch area, stands below the texts. */
  delete: { alignSelf: 'flex-start', marginLeft: IMAGE_SIZE + spacing(0.5) },
}));
