import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Promote } from '@/kit/core/icons/Promote';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { tileMessages as messages } from './tile.messages';

interface PromotedPillProps {
  hasTitle?: boolean;
  hasIcon?: boolean;
}

/** Label of a promoted listing: its seller pays for showing it. */
export function PromotedPill({ hasTitle = false, hasIcon = false }: PromotedPillProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root}>
      {hasIcon && <Promote cx={[styles.icon, hasTitle && styles.besideTitle]} />}
      {hasTitle && <Text variant="tertiaryBody1">{formatMessage(messages.promoted)}</Text>}
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common }, shape }) => ({
  root: {
    position: 'absolute',
    top: 4,
    left: 4,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    minHeight: 16,
    borderRadius: shape.borderRadius,
    backgroundColor: common.larchYellow,
  },
  icon: { width: 9, height: 9, color: common.alwaysDark },
  besideTitle: { margin: 3 },
}));
