import { useWindowDimensions } from 'react-native';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { prettyNumberFormatter } from '@/config/format/numbers';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { getCustomNativeAdTileHeight } from '../adTileSizes';
import type { NativeListingTile } from './templateInfo';

interface CustomNativeAdTileProps {
  listingTile: NativeListingTile;
  /** How many tiles stand in a row. */
  columnSpan: number;
  isMotorsPLA: boolean;
  onClick: () => void;
  testId: string;
}

const GUTTER = 4;
const PADDING = 8;

/** One of the listings of an advertiser. Cars also say what they cost and how far they have gone. */
export function CustomNativeAdTile({
  listingTile,
  columnSpan,
  isMotorsPLA,
  onClick,
  testId,
}: CustomNativeAdTileProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { listingTitle, listingPrice, listingVehicleMiles, imageUrl } = listingTile;
  const taken = PADDING + GUTTER * (columnSpan - 1);
  const height = getCustomNativeAdTileHeight(taken, width, columnSpan, isMotorsPLA);
  return (
    <ButtonBase
      aria-label={listingTitle}
      onClick={onClick}
      cx={[styles.root, { width: (width - taken) / columnSpan, height }]}
      testId={testId}
    >
      <Image src={imageUrl} cx={styles.picture} />
      {isMotorsPLA && (
        <Box cx={styles.facts}>
          <Text variant="secondaryBody1" noWrap>
            {listingTitle}
          </Text>
          <Box cx={styles.ends}>
            <Text variant="secondaryBody2" noWrap>
              {formatMoney(listingPrice, MoneyTrimType.NoDecimals)}
            </Text>
            {listingVehicleMiles && (
              <Text variant="secondaryBody2" noWrap>
                {`${prettyNumberFormatter(Number.parseInt(listingVehicleMiles, 10))} mi`}
              </Text>
            )}
          </Box>
        </Box>
      )}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { borderRadius: shape.borderRadius, overflow: 'hidden' },
  picture: { width: '100%', flex: 1 },
  facts: { padding: spacing(0.5) },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
}));
