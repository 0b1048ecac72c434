import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { JobEmptyState } from '@/kit/core/icons/JobEmptyState';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { incentiveMessages as messages } from './jobs.messages';

interface PostAJobIncentivesProps {
  title?: string;
  /** In place of the usual reasons. */
  jobIncentives?: readonly { heading: string; description: string }[];
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Why an employer should post a job here. */
export function PostAJobIncentives({ title, jobIncentives = [], cx, ...props }: PostAJobIncentivesProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const usual = [
    [messages.headingValueProp1, messages.descriptionValueProp1],
    [messages.headingValueProp2, messages.descriptionValueProp2],
    [messages.headingValueProp3, messages.descriptionValueProp3],
  ].map(([heading, description]) => ({
    heading: heading ? formatMessage(heading) : '',
    description: description ? formatMessage(description) : '',
  }));
  return (
    <Box {...props} cx={[styles.root, cx]}>
      <Text variant="h5" component="h1" align="center">
        {title || formatMessage(messages.title)}
      </Text>
      <Box cx={styles.list}>
        {(jobIncentives.length > 0 ? jobIncentives : usual).map(({ heading, description }) => (
          <Box key={heading} cx={styles.incentive}>
            <CheckOutlined color="primary" />
            <Box cx={styles.texts}>
              <Text variant="primaryBody1">{heading}</Text>
              <Text>{description}</Text>
            </Box>
          </Box>
        ))}
      </Box>
      <JobEmptyState cx={styles.illustration} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center', gap: spacing(3) },
  list: { alignSelf: 'stretch', gap: spacing(2) },
  incentive: { flexDirection: 'row', gap: spacing(1.5) },
  texts: { flex: 1 },
  illustration: { width: 208, height: 208, maxWidth: '100%' },
}));
