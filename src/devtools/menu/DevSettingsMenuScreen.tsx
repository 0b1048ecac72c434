import { Screen } from '@/frame/Screen';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Config } from '@/platform/bundle/buildConfig';
import { Alert } from '@/platform/screen/alert';
import { bugReport } from '@/platform/services/bugReport';
import {
  disableDevSettingsFab,
  enableDevSettingsFab,
  selectIsDevSettingsFabEnabled,
  selectShowDeveloperSettings,
} from '@/state/slices/devSettings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Bug, FabHidden, FabVisible } from '../icons';
import { DevSettingsRoute } from '../routes';
import { useDevSettingsNavigation } from '../useDevSettingsNavigation';
import { DevSettingsMenu } from './DevSettingsMenu';
import { ThrottlingWarning } from './ThrottlingWarning';

const testId = 'DevSettingsMenuScreen';

const REPORT_A_BUG = 'Report a bug';

/** The form shows a picture of the screen: the sheet must be gone. */
const SHEET_CLOSES_WITHIN = 350;

/** The first of the developers' screens. */
export function DevSettingsMenuScreen() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(selectShowDeveloperSettings);
  const hasButton = useAppSelector(selectIsDevSettingsFabEnabled);
  const { closeDevSettings } = useDevSettingsNavigation();
  const styles = useStyles();
  if (!isShown) return null;

  function reportBug() {
    if (Config.INSTABUG_ENABLED !== 'true') {
      Alert.alert('Instabug is not enabled');
      return;
    }
    closeDevSettings();
    setTimeout(() => bugReport.isAvailable && bugReport.show(), SHEET_CLOSES_WITHIN);
  }

  return (
    <Screen name={DevSettingsRoute.DevSettingsMenu} variant="modal" StatusBarProps={null}>
      <ScreenHeader
        gutter
        align="center"
        variant="secondary"
        title="Developer Settings"
        leftAction={
          <ActionIcon
            align="left"
            aria-label="Close"
            onClick={closeDevSettings}
            testId={`${testId}.CloseButton`}
          >
            <CloseOutlined />
          </ActionIcon>
        }
        rightAction={
          <ActionIcon
            align="right"
            aria-label="Floating button"
            aria-pressed={hasButton}
            onClick={() => dispatch(hasButton ? disableDevSettingsFab() : enableDevSettingsFab())}
            testId={`${testId}.ToggleFab`}
          >
            {hasButton ? <FabVisible /> : <FabHidden />}
          </ActionIcon>
        }
      >
        <ThrottlingWarning testId={`${testId}.Alert`} />
        <Button variant="primary" startIcon={Bug} onClick={reportBug} cx={styles.report}>
          {REPORT_A_BUG}
        </Button>
        <Divider />
      </ScreenHeader>
      <ScreenContent scrollable>
        <DevSettingsMenu />
      </ScreenContent>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ report: { marginVertical: spacing(2) } }));
