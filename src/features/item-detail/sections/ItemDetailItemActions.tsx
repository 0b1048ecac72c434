import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button, type ButtonProps } from '@/kit/core/Button';
import { Heart } from '@/kit/core/icons/Heart';
import { HeartOutlined } from '@/kit/core/icons/HeartOutlined';
import { ReportFlagOutlined } from '@/kit/core/icons/ReportFlagOutlined';
import { ShareIcon } from '@/kit/core/icons/ShareIcon';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useItemDetailActions } from '../useItemDetailActions';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { itemActionsMessages as messages } from './itemActions.messages';
import type { SectionProps } from './SectionProps';

const TEST_ID = 'ItemDetailItemActions';

/** What people can do with an item besides buying it. */
export function ItemDetailItemActions({ listing }: SectionProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { handleReportItem, handleSaveItem, handleShareItem } = useItemDetailActions();
  const { logActionsSaveClick, logActionsShareClick, logReportClick } = useItemDetailAnalytics();
  const look: Partial<ButtonProps> = { size: 'small', variant: 'tertiary', cx: styles.button };

  const save = () => {
    logActionsSaveClick();
    handleSaveItem();
  };
  const report = () => {
    logReportClick();
    handleReportItem();
  };
  const share = () => {
    logActionsShareClick();
    handleShareItem();
  };

  return (
    <Box cx={styles.root} testId={TEST_ID}>
      <Button
        {...look}
        startIcon={listing.saved ? <Heart fontSize="small" color="error" /> : HeartOutlined}
        onClick={save}
        testId={`${TEST_ID}Save`}
      >
        {formatMessage(listing.saved ? messages.saved : messages.save)}
      </Button>
      <Button {...look} startIcon={ReportFlagOutlined} onClick={report} testId={`${TEST_ID}Report`}>
        {formatMessage(messages.report)}
      </Button>
      <Button {...look} startIcon={ShareIcon} onClick={share} testId={`${TEST_ID}Share`}>
        {formatMessage(messages.share)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
  button: { flexGrow: 1 },
}));
