import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Clear } from '@/kit/core/icons/Clear';
import { Logo } from '@/kit/core/logo/Logo';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { searchInputMessages as messages } from './searchInput.messages';

interface EndAdornmentProps {
  id: string;
  /** The search field is empty. */
  disabled: boolean;
  placeholderText?: string;
  showPremiumLogo: boolean;
  onClear?: () => void;
  testId: string;
}

/** Says in an empty search field what can be found there, and empties one with text. */
export function EndAdornment({
  id,
  disabled,
  placeholderText,
  showPremiumLogo,
  onClear,
  testId,
}: EndAdornmentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  if (!disabled) {
    return onClear ? (
      <IconButton
        id={`${id}search-clear`}
        aria-label={formatMessage(messages.ariaLabelClear)}
        onClick={onClear}
        cx={styles.clear}
        testId={`${testId}Clear`}
      >
        <Clear />
      </IconButton>
    ) : null;
  }
  const showsLogo = !placeholderText || showPremiumLogo;
  return (
    <Box aria-hidden cx={styles.placeholder}>
      <Text color="hint" noWrap cx={styles.text}>
        {showsLogo ? formatMessage(messages.placeholder) : placeholderText}
      </Text>
      {showsLogo && (
        <Logo
          variant={showPremiumLogo ? 'premiumPurple' : 'text'}
          size={showPremiumLogo ? 24 : 18}
          testId={`${testId}.${showPremiumLogo ? 'PremiumPlaceholderLogo' : 'PlaceholderLogo'}`}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  clear: { width: 40, height: 40 },
  /** Lies over the empty field, beside the magnifier; a tap reaches the field. */
  placeholder: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 40 + spacing(0.5),
    right: spacing(1),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(0.75),
    pointerEvents: 'none',
  },
  text: { fontSize: 18, lineHeight: 28 },
}));
