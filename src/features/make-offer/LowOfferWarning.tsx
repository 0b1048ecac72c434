import { Box } from '@/kit/core/Box';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { SellingOutlined } from '@/kit/core/icons/SellingOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface LowOfferWarningProps {
  lowOfferShowWarning: boolean;
  lowOfferText: string;
}

export function LowOfferWarning({ lowOfferShowWarning, lowOfferText }: LowOfferWarningProps) {
  const styles = useStyles();
  if (!lowOfferShowWarning) return null;
  return (
    <Box cx={styles.root} testId="LowOfferWarning">
      <SellingOutlined cx={styles.icon} testId="LowOfferWarningIcon" />
      <ErrorText variant="secondaryBody2" cx={styles.text}>
        {lowOfferText}
      </ErrorText>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', marginHorizontal: spacing(2) },
  icon: { width: 24, height: 24, marginRight: spacing(1), color: palette.error.main },
  text: { flexShrink: 1, lineHeight: 16 },
}));
