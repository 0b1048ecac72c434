import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Sparkles } from '@/kit/core/icons/Sparkles';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { phoenixPostFlowMessages as messages } from '../phoenixPostFlow.messages';

export function PhoenixAiLegalText() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Sparkles cx={styles.icon} />
      <Text variant="tertiaryBody2" cx={styles.text}>
        {formatMessage(messages.legalGeneratedContent)}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', gap: spacing(1), paddingBottom: spacing(1) },
  icon: { width: 16, height: 16, marginTop: spacing(0.5) },
  text: { flex: 1 },
}));
