import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import { LDScreen } from '@/frame/LDScreen';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { resizeIcon } from '@/kit/native/icons/createLDIcon';
import { LDActionDownload } from '@/kit/native/icons/LDActionDownload';
import { LDButton } from '@/kit/native/LDButton';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { appUpgradeMessages as messages } from './appUpgrade.messages';
import { openStore } from './openStore';

/** The server no longer works with this version of the app: nothing leads on but the store. */
export function ForcedAppUpgrade() {
  const { formatMessage } = useIntl();
  const stores = useScreenParams(LDNavigableRoute.UpdateApp, 'iosAppStoreUrl', 'androidPlayStoreUrl');
  const styles = useStyles();
  return (
    <LDScreen screenName="Forced-App-Upgrade-Screen" blockAndroidBackButton>
      <ScrollView contentContainerStyle={styles.content}>
        <LDSVG localSVG={resizeIcon(LDActionDownload, 48)} />
        <Box cx={styles.title}>
          <LDText textType="headline3">{formatMessage(messages.screenTitle)}</LDText>
        </Box>
        <Box cx={styles.subtitles}>
          <LDText textType="primaryBody2" textAlign="center">
            {formatMessage(messages.screenSubtitle1)}
          </LDText>
          <LDText textType="primaryBody2" textAlign="center">
            {formatMessage(messages.screenSubtitle2)}
          </LDText>
        </Box>
      </ScrollView>
      <Box cx={styles.footer}>
        <LDButton
          title={formatMessage(messages.updateApp)}
          onClick={() => stores && openStore(stores)}
          baseTestID="forced-update-app-button"
        />
      </Box>
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: spacing(10),
    paddingHorizontal: spacing(5),
  },
  title: { marginTop: spacing(7.5) },
  subtitles: { marginTop: spacing(2.5), gap: spacing(1) },
  footer: { padding: spacing(2) },
}));
