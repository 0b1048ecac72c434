import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDText } from './LDText';

const SIZE = 20;
const DIGIT_WIDTH = 0.53 * SIZE;

/** What a badge says: nothing for none, and no more than three characters. */
export function truncateAmount(amount: number) {
  if (amount < 1) return '';
  return amount >= 100 ? '99+' : String(amount);
}

/** A red bubble that counts what is new. Its owner puts it over an icon. */
export function LDBadge({ amount, baseTestID = 'ucl' }: { amount: number; baseTestID?: string }) {
  const styles = useStyles();
  const text = truncateAmount(amount);
  if (text === '') return <Box />;
  const testId = `${baseTestID}.badge`;
  return (
    <Box testId={testId} cx={[styles.root, { width: text.length === 1 ? SIZE : text.length * DIGIT_WIDTH }]}>
      <LDText textType="tertiaryBody1" color="alwaysLight" maxFontSizeMultiplier={1} baseTestID={testId}>
        {text}
      </LDText>
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: {
    position: 'absolute',
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: palette.common.paintbrushRed,
  },
}));
