import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { sectionMessages as messages } from './sections.messages';

const PARTNER = 'ApartmentList';

/** Names the partner from whom the homes come. */
export function ApartmentListLogo() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root} testId="ApartmentListLogo">
      <Text variant="secondaryBody2" color="secondary">
        {formatMessage(messages.postedBy)}
      </Text>
      <Text variant="primaryBody1">{PARTNER}</Text>
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  root: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
}));
