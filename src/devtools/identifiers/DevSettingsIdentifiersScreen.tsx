import { Fragment, useEffect, useState } from 'react';
import {
  hashExperimentationDeviceId,
  hashExperimentationUserId,
} from '@/config/experiments/hashExperimentationId';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { clipboard } from '@/platform/other-apps/clipboard';
import { useDeviceId } from '@/state/device';
import { useAuthTokens, useAuthUserId } from '@/state/session/session';
import { DevSettingsScreen } from '../DevSettingsScreen';

const testId = 'DevSettingsIdentifiersScreen';

function useHashed(id: string, hash: (id: string) => Promise<string>) {
  const [hashed, setHashed] = useState({ id: '', text: '' });
  useEffect(() => {
    let isCurrent = true;
    hash(id).then(
      (text) => isCurrent && setHashed({ id, text }),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [id, hash]);
  return hashed.id === id ? hashed.text : '';
}

/** As whom and on what the app is running. */
export function DevSettingsIdentifiersScreen() {
  const styles = useStyles();
  const userId = String(useAuthUserId() ?? '');
  const deviceId = useDeviceId() ?? '';
  const { jwtToken = '', refreshToken = '' } = useAuthTokens();
  const hashedUserId = useHashed(userId, hashExperimentationUserId);
  const hashedDeviceId = useHashed(deviceId, hashExperimentationDeviceId);

  const rows = [
    { label: 'UserId', value: userId || 'Log in to view user id' },
    { label: 'DeviceId', value: deviceId },
    { label: 'StatSig UserId', value: hashedUserId || 'Log in to view StatSig user id' },
    { label: 'StatSig DeviceId', value: hashedDeviceId },
    { label: 'JWT Token', value: jwtToken },
    { label: 'Refresh Token', value: refreshToken },
  ];

  return (
    <DevSettingsScreen
      title="Identifiers"
      testId={testId}
      headerContent={
        <Text variant="tertiaryBody2" color="secondary" align="center" gutterBottom>
          Click row to copy value
        </Text>
      }
    >
      <ScreenContent gutter scrollable>
        {rows.map(({ label, value }, index) => (
          <Fragment key={label}>
            {index > 0 && <Divider />}
            <ButtonBase
              cx={styles.row}
              onClick={() => {
                clipboard.setText(value).catch(() => undefined);
              }}
              testId={`${testId}.ItemRow`}
            >
              <Text>{label}</Text>
              <Text selectable variant="tertiaryBody2">
                {value}
              </Text>
            </ButtonBase>
          </Fragment>
        ))}
      </ScreenContent>
    </DevSettingsScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ row: { paddingVertical: spacing(1.5) } }));
