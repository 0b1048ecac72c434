import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { MyListing } from '../data/MyListingsDataContext';
import { MyListingsListItemPopdownCaret } from './MyListingsListItemPopdownCaret';
import { rowMessages as messages } from './row.messages';

interface MyListingsListItemPopdownProps {
  popdown: NonNullable<MyListing['popdown']>;
  onDismiss: (listingId: string) => void;
  testId?: string;
}

/** A notice about the listing above it. */
export function MyListingsListItemPopdown({ popdown, onDismiss, testId }: MyListingsListItemPopdownProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { listingId, message, actionTitle, actionPath } = popdown;
  return (
    <Box cx={styles.root} testId={testId}>
      <MyListingsListItemPopdownCaret />
      <ButtonBase
        disabled={!actionPath}
        onClick={() => actionPath && LDNavigation.navigateToActionPath(actionPath)}
        cx={styles.texts}
      >
        <Text variant="tertiaryBody1">{message}</Text>
        <Text variant="tertiaryBody1" color="link">
          {actionTitle}
        </Text>
      </ButtonBase>
      {listingId && (
        <IconButton
          aria-label={formatMessage(messages.dismiss)}
          onClick={() => onDismiss(listingId)}
          testId={testId && `${testId}.Dismiss`}
        >
          <CloseOutlined color="primary" cx={{ width: 14, height: 14 }} />
        </IconButton>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing(2),
    borderTopWidth: 1,
    borderTopColor: palette.divider,
    backgroundColor: palette.common.quartz,
  },
  texts: { flex: 1, paddingVertical: spacing(0.75) },
}));
