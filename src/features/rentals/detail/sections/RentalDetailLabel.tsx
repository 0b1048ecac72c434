import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { sectionMessages as messages } from './sections.messages';

interface RentalDetailLabelProps {
  available?: boolean | null;
  /** Says more than whether it is available. */
  label?: string;
  cx?: Cx;
}

/** Whether a home can be rented, with a green or red dot. */
export function RentalDetailLabel({ available = false, label, cx }: RentalDetailLabelProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { common, error } = useTheme().palette;
  return (
    <Box cx={[styles.root, cx]} testId="RentalDetailLabel">
      <Box cx={[styles.dot, { backgroundColor: available ? common.rorazodOrura : error.main }]} />
      <Text variant="tertiaryBody1" noWrap>
        {label ?? formatMessage(available ? messages.availableNow : messages.unavailable)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  dot: { width: 10, height: 10, borderRadius: 5 },
}));
