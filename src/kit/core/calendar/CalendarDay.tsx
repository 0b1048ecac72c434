import { useIntl } from 'react-intl';
import { Box } from '../Box';
import { ButtonBase } from '../ButtonBase';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

interface CalendarDayProps {
  day: Date;
  disabled: boolean;
  isStart: boolean;
  isEnd: boolean;
  isBetween: boolean;
  onClick: () => void;
}

/** A day; a band joins the days of a range. */
export function CalendarDay({ day, disabled, isStart, isEnd, isBetween, onClick }: CalendarDayProps) {
  const styles = useStyles();
  const { formatDate } = useIntl();
  const isChosen = isStart || isEnd;
  const isInBand = isBetween || (isChosen && !(isStart && isEnd));
  return (
    <ButtonBase
      aria-label={formatDate(day, { dateStyle: 'full' })}
      aria-pressed={isChosen || isBetween}
      disabled={disabled}
      cx={styles.root}
      onClick={onClick}
    >
      {isInBand && <Box cx={[styles.band, isStart && styles.fromHere, isEnd && styles.toHere]} />}
      <Box cx={[styles.disc, isChosen && styles.chosen]}>
        <Text
          color={disabled ? 'hint' : 'primary'}
          cx={[disabled && styles.off, isChosen && styles.onChosen]}
        >
          {day.getDate()}
        </Text>
      </Box>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { height: 44, alignItems: 'center', justifyContent: 'center' },
  band: {
    position: 'absolute',
    top: 2,
    bottom: 2,
    left: 0,
    right: 0,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
  fromHere: { left: '50%' },
  toHere: { right: '50%' },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: palette.primary.main },
  onChosen: { color: palette.primary.contrastText },
  off: { textDecorationLine: 'line-through' },
}));
