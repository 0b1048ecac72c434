import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { Environment, getGraphQLUrl, getWebsiteUrl } from '@/config/environment';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { ListItemContent } from '@/kit/core/list/ListItem';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { Alert } from '@/platform/screen/alert';
import { useEnvironment } from '@/state/environment';
import { useDevSettingsNavigation } from '../useDevSettingsNavigation';
import { serverSettingMessages as messages } from './serverSetting.messages';
import { useSwitchEnvironment } from './useSwitchEnvironment';

const servers = Object.values(Environment).map((type) => ({
  type,
  graphQL: getGraphQLUrl(type),
  website: getWebsiteUrl(type),
}));

export function ServerSettingContent() {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const current = useEnvironment();
  const [target, setTarget] = useState(current);
  const switchEnvironment = useSwitchEnvironment();
  const { closeDevSettings } = useDevSettingsNavigation();
  const styles = useStyles();

  const { run: apply, loading } = useSingleAction(async () => {
    try {
      if (target !== current) await switchEnvironment(target);
      navigation.goBack();
    } catch (error) {
      // Error dialogs would lie under the developers' sheet.
      closeDevSettings();
      LDCommonNavs.presentError({ error });
    }
  });

  const save = () =>
    Alert.alert(
      'Environment Server',
      `Are you sure you want to change environment from ${current} to ${target}?`,
      [
        { text: 'Cancel', style: 'destructive' },
        { text: 'Yes', onPress: apply },
      ],
    );

  return (
    <>
      <ScreenContent gutter scrollable>
        <RadioGroup
          aria-label={formatMessage(messages.title)}
          value={target}
          onChange={(_, value) => setTarget(value)}
        >
          {servers.map(({ type, graphQL, website }) => (
            // The choice is kept: without an endpoint the next start would have no server.
            <Radio key={type} value={type} disabled={!graphQL} cx={styles.row}>
              <ListItemContent>
                <Text variant="primaryBody1">{formatMessage(messages[type])}</Text>
                <Text variant="secondaryBody2" color="secondary">
                  {graphQL || 'Not known to this build'}
                </Text>
                <Text variant="secondaryBody2" color="link">
                  {website}
                </Text>
              </ListItemContent>
            </Radio>
          ))}
        </RadioGroup>
      </ScreenContent>
      <ScreenFooter gutter>
        <Button variant="primary" loading={loading} onClick={save}>
          {formatMessage(commonActions.save)}
        </Button>
      </ScreenFooter>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ row: { paddingVertical: spacing(1.5) } }));
