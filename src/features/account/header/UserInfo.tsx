import { AccountScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import type { User } from '@/domain/session/AuthUserProvider';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountProfileAvatar } from '@/kit/native/account/AccountProfileAvatar';
import { AccountProfileImageSelector } from '@/kit/native/account/AccountProfileImageSelector';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import { NameAndRating } from './NameAndRating';

function goToProfileImageSelectScreen() {
  LDAccountAnalyticsController.trackMyAccountUIEventClick(AccountScreenElement.ChangePhoto);
  LDNavigation.navigateToRoute(LDNavigableRoute.ProfileImageStack);
}

/** The signed-in user's profile, as others see it. */
export function UserInfo({ userInfo, baseTestID = 'UserInfo' }: { userInfo: User; baseTestID?: string }) {
  const styles = useStyles();
  const canChangePhoto = useHasScreen(LDNavigableRoute.ProfileImageStack);
  const { profile, account } = userInfo;
  const seller = {
    isAutosDealer: profile?.isAutosDealer ?? false,
    isSubPrimeAutosDealer: profile?.isSubPrimeDealer ?? false,
    isBusinessAccount: profile?.isBusinessAccount ?? false,
  };
  const avatarUri = profile?.avatars?.xlImage ?? '';
  const avatarTestID = `${baseTestID}.user-info.account-profile-avatar`;
  return (
    <Box cx={styles.root}>
      {canChangePhoto ? (
        <AccountProfileImageSelector
          {...seller}
          isPremium={account?.isPremium ?? false}
          onClick={goToProfileImageSelectScreen}
          testID={`${baseTestID}.user-info.profile-image-selector`}
        >
          <AccountProfileAvatar avatarUri={avatarUri} baseTestID={avatarTestID} />
        </AccountProfileImageSelector>
      ) : (
        <AccountProfileAvatar {...seller} avatarUri={avatarUri} baseTestID={avatarTestID} />
      )}
      <NameAndRating userInfo={userInfo} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(2) },
}));
