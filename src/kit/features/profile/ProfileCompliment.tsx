import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { formatShortNumber } from '@/config/format/numbers';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

export interface ProfileComplimentProps {
  /** Number of people who have given the compliment. */
  count: number;
  text: string;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Something that others have praised. Screen readers get it in words from whoever lists it. */
export function ProfileCompliment({ count, text, testId, ref }: ProfileComplimentProps) {
  const styles = useStyles();
  return (
    <Box ref={ref} aria-hidden testId={testId && `${testId}-compliment`} cx={styles.root}>
      <Box cx={styles.count}>
        <Text variant="secondaryBody1">
          {formatShortNumber(count, { numberOfDecimalPlaces: 0, includePlus: true })}
        </Text>
      </Box>
      <Text variant="secondaryBody2" noWrap cx={styles.text}>
        {text}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  count: {
    width: 40,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.divider,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flexShrink: 1 },
}));
