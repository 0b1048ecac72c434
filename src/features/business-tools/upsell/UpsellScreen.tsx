import { type MessageDescriptor, useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { IconList } from '@/kit/core/list/IconList';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';

interface UpsellScreenProps {
  name: string;
  title: MessageDescriptor;
  points: readonly (readonly [title: MessageDescriptor, subtitle: MessageDescriptor])[];
  contact: MessageDescriptor;
  testId: string;
}

/** Tells businesses what a tool is good for that their account lacks. */
export function UpsellScreen({ name, title, points, contact, testId }: UpsellScreenProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToHelpCenter } = useHelpCenterNavigation();
  useScreenEvents(name);
  return (
    <Screen name={name}>
      <ScreenHeader
        gutter
        rightAction={<CloseButton onClick={() => LDNavigation.goBack()} testId={`${testId}.BackButton`} />}
      />
      <ScreenContent gutter scrollable>
        <Text component="h1" variant="h2" align="center" cx={styles.title}>
          {formatMessage(title)}
        </Text>
        <IconList
          list={points.map(([point, subtitle]) => ({
            title: formatMessage(point),
            subtitle: formatMessage(subtitle),
          }))}
        />
      </ScreenContent>
      <ScreenFooter gutter>
        <Button variant="primary" size="large" fullWidth onClick={navigateToHelpCenter}>
          {formatMessage(contact)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ title: { marginBottom: spacing(3) } }));
