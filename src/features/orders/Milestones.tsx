import { ReceiptMilestoneState } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDText } from '@/kit/native/LDText';
import type { Receipt } from './Receipt';

type Status = NonNullable<Receipt['receiptStatus']>;

/** The stops of a parcel, from top to bottom: where it was, and where it still has to go. */
export function Milestones({ previousStatuses, nextStatuses }: Status) {
  const styles = useStyles();
  const stops = [
    ...(previousStatuses ?? []).map((stop) => ({ stop, isReached: true })),
    ...(nextStatuses ?? []).map((stop) => ({ stop, isReached: false })),
  ];
  return (
    <Box cx={styles.root}>
      {stops.map(({ stop, isReached }, index) => (
        <Box key={stop.title} cx={styles.row}>
          <Box
            cx={[
              styles.dot,
              isReached && styles.reached,
              stop.state === ReceiptMilestoneState.Canceled && styles.canceled,
            ]}
          />
          {index < stops.length - 1 && (
            <Box cx={[styles.line, stops[index + 1]?.isReached && styles.reached]} />
          )}
          <Box cx={styles.texts}>
            <LDText>{stop.title}</LDText>
            {stop.subTitle && (
              <LDText textType="secondaryBody2" color="secondary">
                {stop.subTitle}
              </LDText>
            )}
          </Box>
        </Box>
      ))}
    </Box>
  );
}

const DOT = 12;
const GAP = 36;

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { gap: GAP },
  row: { flexDirection: 'row', gap: spacing(2) },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: spacing(0.75),
    borderRadius: DOT / 2,
    borderWidth: 2,
    borderColor: palette.common.granite,
    backgroundColor: palette.background.default,
  },
  reached: { borderColor: palette.primary.main, backgroundColor: palette.primary.main },
  canceled: { borderColor: palette.error.main, backgroundColor: palette.error.main },
  /** Line down to the next stop, however many lines the texts take. */
  line: {
    position: 'absolute',
    left: DOT / 2 - 1,
    top: spacing(0.75) + DOT,
    bottom: -GAP - spacing(0.75),
    width: 2,
    backgroundColor: palette.common.granite,
  },
  texts: { flex: 1 },
}));
