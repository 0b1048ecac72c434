import { useState } from 'react';
import { useScreenEvents } from '@/frame/useScreenEvents';
import {
  useDeleteUserAffinitiesMutation,
  useDeleteUserPreferencesMutation,
  useGetPreferencesAndAffinitiesQuery,
} from '@/graphql/generated/affinities';
import { Divider } from '@/kit/core/Divider';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { DevSettingsRoute } from '../routes';
import { DeleteButton } from './DeleteButton';
import { PreferencesAndAffinitiesRow } from './PreferencesAndAffinitiesRow';

const testId = 'DevSettingsRemoveUserAffinitiesScreen';

/** Versions of the affinity data that the server still keeps. */
const VERSIONS = [4];

/** What the server believes that the user likes, and how to make it forget. */
export function DevSettingsRemoveUserAffinitiesScreen() {
  useScreenEvents(DevSettingsRoute.RemoveUserAffinities);
  const styles = useStyles();
  const [version, setVersion] = useState(4);
  const { data, refetch } = useGetPreferencesAndAffinitiesQuery({
    variables: { version },
    fetchPolicy: 'cache-and-network',
  });
  const [deleteAffinities] = useDeleteUserAffinitiesMutation();
  const [deletePreferences] = useDeleteUserPreferencesMutation();
  const affinityDeletion = useSingleAction(async () => {
    await deleteAffinities({ variables: { version } });
    await refetch();
  });
  const preferenceDeletion = useSingleAction(async () => {
    await deletePreferences();
    await refetch();
  });
  const affinities = data?.preferencesAndAffinities?.affinities ?? [];
  const preferences = data?.preferencesAndAffinities?.userSelectedPreferences ?? [];

  return (
    <DevSettingsScreen title="Affinities/Preferences" testId={testId}>
      <ScreenContent gutter scrollable>
        <RadioGroup
          name="version"
          aria-label="Version"
          value={String(version)}
          onChange={(_, value) => setVersion(Number.parseInt(value, 10))}
          cx={styles.versions}
        >
          {VERSIONS.map((known) => (
            <Radio key={known} value={String(known)} testId={`version.${known}`}>
              <Text variant="primaryBody1">{`Version ${known}`}</Text>
            </Radio>
          ))}
        </RadioGroup>
        <Divider cx={styles.divider} />
        <PreferencesAndAffinitiesRow
          title="Affinities"
          list={affinities}
          collapse={affinityDeletion.loading}
        />
        <DeleteButton
          label="Delete my category affinities"
          disabled={affinities.length === 0}
          onClick={() => affinityDeletion.run()}
          testId={`${testId}.DeleteCategoryAffinities`}
        />
        <PreferencesAndAffinitiesRow
          title="Preferences"
          list={preferences}
          collapse={preferenceDeletion.loading}
        />
        <DeleteButton
          label="Delete my user preferences"
          disabled={preferences.length === 0}
          onClick={() => preferenceDeletion.run()}
          testId={`${testId}.DeleteUserPreferences`}
        />
      </ScreenContent>
    </DevSettingsScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  versions: { alignItems: 'center', marginTop: spacing(1), paddingHorizontal: spacing(2) },
  divider: { marginVertical: spacing(2) },
}));
