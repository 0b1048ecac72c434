import { useIntl } from 'react-intl';
import { useAuth } from '@/domain/session/useAuth';
import { NotAvailableNotice } from '@/frame/NotAvailableNotice';
import { Screen } from '@/frame/Screen';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { accountMessages as messages } from './account.messages';
import { ProfileLocationRow } from './ProfileLocationRow';
import { SavesRows } from './SavesRows';

export function AccountScreen() {
  const { formatMessage } = useIntl();
  const { user, handleLogout } = useAuth();
  const { run: logOut, loading } = useSingleAction(() =>
    handleLogout().catch((error) => LDCommonNavs.presentError({ error })),
  );

  return (
    <Screen name={LDNavigableRoute.Account}>
      <ScreenHeader
        gutter
        variant="secondary"
        align="center"
        title={user?.profile?.name || formatMessage(messages.title)}
        leftAction={
          <BackButton
            icon="close"
            aria-label={formatMessage(commonActions.close)}
            onClick={() => LDNavigation.goBack()}
          />
        }
      />
      {user && <ProfileLocationRow label={user.profile?.location?.publicName} />}
      <SavesRows />
      <NotAvailableNotice
        actions={
          <Button variant="secondary" loading={loading} onClick={() => logOut()}>
            {formatMessage(messages.logOut)}
          </Button>
        }
      />
    </Screen>
  );
}
