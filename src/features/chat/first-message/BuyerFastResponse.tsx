import { type MessageDescriptor, useIntl } from 'react-intl';
import { formatPhoneNumber } from '@/config/format/phone';
import { Box, type BoxProps } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { Switch } from '@/kit/core/form/Switch';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { buyerFastResponseMessages as messages } from './buyerFastResponse.messages';
import { useProfileSharing } from './useProfileSharing';

interface BuyerFastResponseProps extends Omit<BoxProps, 'children'> {
  /** True while somebody writes, which leaves room for nothing but the switch. */
  inputFocused: boolean;
}

/** Lets buyers decide whether a car dealer learns how to reach them. */
export function BuyerFastResponse({ inputFocused, cx, ...props }: BuyerFastResponseProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { buyerProfile, listing } = useDiscussionData();
  const [isShared, setShared] = useProfileSharing();

  const editProfile = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.CarBuyerProfile, {
      listingId: listing?.id,
      sendToDealer: false,
    });

  const renderFact = (value: string | null | undefined, missing: MessageDescriptor) => (
    <Text color={value ? 'primary' : 'secondary'}>{`• ${value || formatMessage(missing)}`}</Text>
  );

  return (
    <Box {...props} cx={cx}>
      <Divider />
      <Switch checked={isShared} onChange={(_, next) => setShared(next)}>
        <Text>{formatMessage(messages.fastResponse)}</Text>
      </Switch>
      {isShared && !inputFocused && buyerProfile && (
        <Box cx={styles.profile}>
          <Box cx={styles.heading}>
            <Text variant="primaryBody1">{formatMessage(messages.includeMyInfo)}</Text>
            <Button variant="flat" size="small" onClick={editProfile}>
              {formatMessage(messages.edit)}
            </Button>
          </Box>
          {renderFact(formatPhoneNumber(buyerProfile.phoneNumber), messages.phone)}
          {renderFact(buyerProfile.email, messages.email)}
          {renderFact(buyerProfile.name, messages.name)}
        </Box>
      )}
      <Divider />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  profile: { paddingBottom: spacing(1) },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
