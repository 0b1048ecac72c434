import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { NotificationsOutlined } from '@/kit/core/icons/NotificationsOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface InboxTabEmptyProps {
  header: string;
  text: string;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

export function InboxTabEmpty({ header, text, testId, ref }: InboxTabEmptyProps) {
  const styles = useStyles();
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      <NotificationsOutlined cx={styles.icon} />
      <Text variant="h3" align="center" cx={styles.header}>
        {header}
      </Text>
      <Text variant="primaryBody2" align="center">
        {text}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { maxWidth: 380, alignSelf: 'center', alignItems: 'center', gap: spacing(1), padding: spacing(3) },
  icon: { width: 48, height: 48 },
  header: { fontSize: 24, lineHeight: 32 },
}));
