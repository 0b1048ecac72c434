import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { useProviderFtue } from '@/domain/first-use/FtueProvider';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { Switch } from '@/kit/core/form/Switch';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { selectIsFirstLaunch, selectOnboardingSteps } from '@/state/slices/onboarding';
import { useAppSelector } from '@/state/store';
import { useSearchLocation } from '@/state/useSearchLocation';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { DevSettingsRoute } from '../routes';
import { SettingRow } from '../SettingRow';
import { BuyerInterests } from './BuyerInterests';
import { OnboardingSection } from './OnboardingSection';
import {
  onboardingStateMessages as messages,
  resetListMessage,
  sectionTitles,
} from './onboardingState.messages';
import { RememberedValues } from './RememberedValues';
import { ftueFlagsMessages, onboardingStepsMessages, searchLocationMessages } from './remembered.messages';
import { type BurnState, type Section, useResetOnboarding } from './useResetOnboarding';

const sections: readonly Section[] = ['flowSteps', 'firstInstall', 'location', 'ftueFlags', 'buyerInterests'];

/** What the app remembers of somebody's first steps, to be forgotten part by part. */
export function DevSettingsOnboardingStateScreen() {
  useScreenEvents(DevSettingsRoute.OnboardingState);
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const steps = useAppSelector(selectOnboardingSteps);
  const isFirstLaunch = useAppSelector(selectIsFirstLaunch);
  const [location] = useSearchLocation();
  const { getValue } = useProviderFtue();
  const [selected, setSelected] = useState<readonly Section[]>([]);
  const { burnState, reset } = useResetOnboarding();

  const details: Record<Section, (burnState: BurnState) => ReactNode> = {
    flowSteps: (state) => (
      <RememberedValues
        labels={onboardingStepsMessages}
        getValue={(name) => steps[name]?.completed}
        burnState={state}
      />
    ),
    firstInstall: () =>
      isFirstLaunch && <Text variant="secondaryBody2">{formatMessage(messages.startedOnAppLaunch)}</Text>,
    location: (state) => (
      <RememberedValues
        labels={searchLocationMessages}
        getValue={(name) => location?.[name]}
        burnState={state}
      />
    ),
    ftueFlags: (state) => (
      <RememberedValues labels={ftueFlagsMessages} getValue={(name) => getValue(name)} burnState={state} />
    ),
    buyerInterests: (state) => <BuyerInterests burnState={state} />,
  };

  const toggle = (section: Section) =>
    setSelected(
      selected.includes(section) ? selected.filter((other) => other !== section) : [...selected, section],
    );

  const resetList = sections
    .filter((section) => selected.includes(section))
    .map((section) => formatMessage(sectionTitles[section]))
    .join(` ${formatMessage(messages.and)} `);

  return (
    <DevSettingsScreen title={formatMessage(messages.title)}>
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <Text cx={styles.subtitle}>{formatMessage(messages.subtitle)}</Text>
        {sections.map((section) => {
          const isSelected = selected.includes(section);
          return (
            <OnboardingSection
              key={section}
              title={formatMessage(sectionTitles[section])}
              selected={isSelected}
              onToggle={() => toggle(section)}
              testId={section}
            >
              {details[section](isSelected ? burnState : 'notBurning')}
            </OnboardingSection>
          );
        })}
        <SettingRow
          label={formatMessage(messages.resetFirstInstallFlag)}
          action={
            <Switch
              aria-label={formatMessage(messages.resetFirstInstallFlag)}
              checked={selected.includes('firstInstall')}
              onChange={() => toggle('firstInstall')}
            />
          }
        />
        <Text cx={styles.summary}>
          {resetList
            ? formatMessage(resetListMessage, { resetList })
            : formatMessage(messages.nothingToReset)}
        </Text>
        <Button
          variant="primary"
          disabled={selected.length === 0}
          loading={burnState !== 'notBurning'}
          onClick={() => reset(selected)}
        >
          {formatMessage(messages.resetOnboardingState)}
        </Button>
      </ScreenContent>
    </DevSettingsScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingBottom: spacing(6) },
  subtitle: { marginBottom: spacing(2) },
  summary: { marginVertical: spacing(2) },
}));
