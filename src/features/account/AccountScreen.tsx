import { useIntl } from 'react-intl';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAuth } from '@/domain/session/useAuth';
import { Button } from '@/kit/core/Button';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { accountMessages as messages } from './account.messages';

export function AccountScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { isAuthed, loading, user, handleLogout } = useAuth();

  return (
    <SafeAreaView style={styles.root}>
      <ScreenHeader
        gutter
        title={formatMessage(messages.title)}
        leftAction={<BackButton align="close" onClick={() => LDNavigation.goBack()} />}
      />
      <ScreenContent gutter cx={styles.content}>
        {isAuthed && user?.profile?.name ? (
          <Text variant="h4" component="h2" align="center">
            {user.profile.name}
          </Text>
        ) : null}
        <Text color="secondary" align="center">
          {formatMessage(messages.notAvailable)}
        </Text>
        {isAuthed ? (
          <Button variant="secondary" loading={loading} onClick={handleLogout}>
            {formatMessage(messages.logOut)}
          </Button>
        ) : (
          <Button onClick={() => LDNavigation.navigateToRoute(LDNavigableRoute.AuthLanding)}>
            {formatMessage(messages.logIn)}
          </Button>
        )}
      </ScreenContent>
    </SafeAreaView>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flex: 1, backgroundColor: palette.background.default },
  content: { justifyContent: 'center', gap: spacing(3), paddingBottom: spacing(10) },
}));
