import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { ReviewsSuccess } from '@/kit/core/icons/ReviewsSuccess';
import { Text } from '@/kit/core/Text';
import { AVATAR_SIZE_LARGE } from '@/kit/native/account/avatarSizes';
import { refocusScreen } from '@/platform/screen/refocusScreen';
import { rateUserMessages as messages } from './rateUser.messages';
import type { RatedPerson } from './useRateUserData';

interface AlreadyRatedProps {
  /** Person who has been rated, if that is known. */
  user?: RatedPerson;
  onClose: () => void;
}

/** The end of a rating, and all that is left of it later. */
export function AlreadyRated({ user, onClose }: AlreadyRatedProps) {
  const { formatMessage } = useIntl();
  // The button that was pressed last has gone.
  useEffect(refocusScreen, []);
  return (
    <EmptyState
      icon={user ? <Rated {...user} /> : <ReviewsSuccess cx={{ width: 120, height: 120 }} />}
      headingComponent="h1"
      title={formatMessage(messages.thanks)}
      description={formatMessage(messages.thanksText)}
      actions={
        <Button variant="primary" size="large" onClick={onClose}>
          {formatMessage(messages.close)}
        </Button>
      }
      cx={{ flexGrow: 1, justifyContent: 'center' }}
    />
  );
}

const Rated = ({ avatar, primaryText, secondaryText }: RatedPerson) => (
  <Box cx={{ alignItems: 'center' }}>
    <Avatar src={avatar} size={AVATAR_SIZE_LARGE} />
    <Text variant="primaryBody1" align="center" cx={{ marginTop: 8 }}>
      {primaryText}
    </Text>
    {secondaryText && (
      <Text variant="secondaryBody2" color="secondary" align="center">
        {secondaryText}
      </Text>
    )}
  </Box>
);
