import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { useClock } from '@/kit/core/hooks/useClock';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ContentCardProps } from './ContentCardProps';

/** A marketing card among notifications, which looks like one. */
export function InboxContentCard({ contentCard, onPress, testId }: ContentCardProps) {
  const styles = useStyles();
  const { title, image, created } = contentCard;
  const age = useClock(() => LDDateFormatter.formatFromNow(created * 1000));
  return (
    <ButtonBase onClick={onPress} testId={testId}>
      <Box cx={styles.row}>
        <Avatar size={56} src={image} testId={testId && `${testId}.Avatar`} />
        <Box cx={styles.texts}>
          <Text testId={testId && `${testId}.Title`}>{title}</Text>
          <Text variant="secondaryBody2" color="secondary" testId={testId && `${testId}.Created`}>
            {age}
          </Text>
        </Box>
      </Box>
      <Divider cx={styles.divider} />
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(2) },
  texts: { flex: 1, gap: spacing(0.5) },
  divider: { marginHorizontal: spacing(2) },
}));
