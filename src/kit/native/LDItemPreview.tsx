import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { Box } from '@/kit/core/Box';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDRemoteImage } from './LDRemoteImage';
import { LDText } from './LDText';
import { baseMargin } from './theme/useMargin';

interface LDItemPreviewProps {
  image?: string | null;
  price?: string | null;
  /** Text in place of the price. */
  labelText?: string;
  baseTestID?: string;
}

/** An item as a small square that says what it costs. */
export function LDItemPreview({ image, price, labelText, baseTestID = 'ucl' }: LDItemPreviewProps) {
  const styles = useStyles();
  const caption = labelText || formatMoney(price, MoneyTrimType.NoDecimalsAndShorten);
  const testID = `${baseTestID}.item-preview`;
  return (
    <Box cx={styles.root} testId={testID}>
      <LDRemoteImage source={{ uri: image }} aspectRatio={1} resizeMode="cover" baseTestID={baseTestID} />
      {caption !== '' && (
        <Box cx={styles.caption}>
          <LDText
            textType="tertiaryBody2"
            color="primaryAlt"
            textAlign="center"
            numberOfLines={1}
            maxFontSizeMultiplier={BAR_TEXT_GROWTH}
            baseTestID={`${testID}.price`}
          >
            {caption}
          </LDText>
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { width: 12 * baseMargin, borderRadius: baseMargin, overflow: 'hidden' },
  caption: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: baseMargin,
    backgroundColor: palette.background.overlay,
  },
}));
