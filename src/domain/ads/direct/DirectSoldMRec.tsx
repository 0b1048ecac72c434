import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { DirectSoldViewProps } from './DirectSoldBanner';

/** A business's picture, as wide as its place allows, over its words and a button. */
export function DirectSoldMRec({ payload, buttonClick, imageClick, testId }: DirectSoldViewProps) {
  const styles = useStyles();
  const { headline, businessName, imageLink, callToActionLabel } = payload;
  const idOf = (part: string) => testId && `${testId}.${part}`;
  return (
    <Box cx={styles.root} testId={testId}>
      <ButtonBase
        aria-label={[headline, businessName].filter(Boolean).join(', ')}
        onClick={imageClick}
        cx={styles.picture}
        testId={idOf('imagebutton')}
      >
        <Image src={imageLink} cx={styles.fill} />
      </ButtonBase>
      <Box cx={styles.band}>
        {/* Screen readers and the keyboard skip this area: the picture does the same. */}
        <ButtonBase role="none" accessible={false} tabIndex={-1} onClick={imageClick} cx={styles.texts}>
          <Text variant="tertiaryBody1" noWrap>
            {headline}
          </Text>
          <Text variant="tertiaryBody2" noWrap>
            {businessName}
          </Text>
        </ButtonBase>
        {callToActionLabel ? (
          <Button variant="tertiary" size="small" onClick={buttonClick} testId={idOf('ctabutton')}>
            {callToActionLabel}
          </Button>
        ) : null}
      </Box>
    </Box>
  );
}

const BAND_HEIGHT = 44;

const useStyles = makeStyles(({ spacing }) => ({
  root: { width: '100%', height: '100%', alignItems: 'center' },
  /** The largest picture of this shape that leaves room for the words. */
  picture: { flex: 1, maxWidth: '100%', aspectRatio: 16 / 9 },
  fill: { width: '100%', height: '100%' },
  band: {
    width: '100%',
    height: BAND_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1),
  },
  texts: { flex: 1 },
}));
