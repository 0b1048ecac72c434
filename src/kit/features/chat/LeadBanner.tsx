import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { HelpButton } from '@/kit/core/form/HelpButton';
import { CarBuyerProfile } from '@/kit/core/icons/CarBuyerProfile';
import { Flash } from '@/kit/core/icons/Flash';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { leadBannerMessages as messages } from './leadBanner.messages';

export interface LeadBannerProps {
  showLeadBanner?: boolean;
  readyToBuy?: boolean;
  /** Texts in place of the usual ones. */
  labels?: { leadInfo?: string; readyToBuy?: string };
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Tells a seller of cars what is known of the buyer. */
export function LeadBanner({
  showLeadBanner = false,
  readyToBuy = false,
  labels = {},
  testId,
  ref,
}: LeadBannerProps) {
  const styles = useStyles();
  const { common, text } = useTheme().palette;
  const { formatMessage } = useIntl();
  if (!showLeadBanner && !readyToBuy) return null;
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      {showLeadBanner && (
        <>
          <CarBuyerProfile htmlColor={text.info} />
          <Text variant="tertiaryBody1">{labels.leadInfo ?? formatMessage(messages.leadInfo)}</Text>
        </>
      )}
      {readyToBuy && (
        <>
          <Flash htmlColor={common.larchYellow} />
          <Text variant="tertiaryBody1">{labels.readyToBuy ?? formatMessage(messages.readyToBuy)}</Text>
          <HelpButton
            label={formatMessage(messages.helpInfo)}
            hint={formatMessage(messages.toggletipHelp)}
            tooltip={formatMessage(messages.toolTip)}
            testId={testId && `${testId}HelpIcon`}
          />
        </>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
  },
}));
