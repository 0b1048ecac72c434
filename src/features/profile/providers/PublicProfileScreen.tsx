import { useRoute } from '@react-navigation/native';
import { defineMessage, useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { PublicProfileContent } from './PublicProfileContent';
import { PublicProfileProvider } from './PublicProfileProvider';
import { UserListingsProvider } from './UserListingsProvider';

const TEST_ID = 'PublicProfile';

const titleMessage = defineMessage({
  id: 'profile.PublicProfileScreen.title',
  defaultMessage: 'Profile',
  description: 'Title of the page of a person or business',
});

/** The newer page of a person or business: what is in it reads profile and items from the providers. */
export function PublicProfileScreen() {
  const { formatMessage } = useIntl();
  const { name } = useRoute();
  const params = useRequiredRouteParams<{ userId: string }>('userId');
  useScreenEvents(name);
  if (!params) return null;
  return (
    <PublicProfileProvider userId={params.userId}>
      <UserListingsProvider userId={params.userId}>
        <Screen name={name} testId={TEST_ID}>
          <TitledHeader
            title={formatMessage(titleMessage)}
            BackButtonProps={{ testId: `${TEST_ID}.goBack` }}
          />
          <PublicProfileContent />
        </Screen>
      </UserListingsProvider>
    </PublicProfileProvider>
  );
}
