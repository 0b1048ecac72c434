import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { HighlightedJobLabel, type JobLabel, JobLabelPill } from './JobLabels';
import { describeJobAddress, type JobAddress } from './jobAddress';
import { employerAndLocationMessage, headerPostedMessage } from './jobs.messages';
import { useFormatDatePosted } from './useFormatDatePosted';

export type JobDetailHeaderVariant = 'default' | 'highlightedLabel' | 'noEmployerRow' | 'noPostedDate';

export interface JobDetailHeaderProps extends AccessibilityProps {
  title: string;
  wage?: string;
  /** Shown by the variant "noEmployerRow" only. */
  employer?: string;
  datePosted?: string;
  address?: JobAddress;
  industry?: string;
  labels?: readonly JobLabel[];
  numberOfLines?: number;
  variant?: JobDetailHeaderVariant;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** The head of a job's page. */
export function JobDetailHeader({
  title,
  wage,
  employer,
  datePosted,
  address,
  industry,
  labels = [],
  numberOfLines = 2,
  variant = 'default',
  testId,
  ...props
}: JobDetailHeaderProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { formatDate } = useFormatDatePosted(true);
  const id = (part: string) => testId && `${testId}${part}`;
  const [highlighted, ...others] = variant === 'highlightedLabel' ? labels : [undefined, ...labels];

  function describePlace() {
    const place = describeJobAddress(address);
    const postedDate = formatDate(datePosted);
    if (!place) return postedDate;
    if (variant === 'noEmployerRow' && employer)
      return formatMessage(employerAndLocationMessage, { employer, place });
    if (variant === 'noPostedDate' || !postedDate) return place;
    return formatMessage(headerPostedMessage, { postedDate, place });
  }

  return (
    <Box {...props} cx={styles.root} testId={testId}>
      {highlighted && <HighlightedJobLabel text={highlighted.text} testId={id('HighlightedLabel')} />}
      <Text variant="h5" component="h1" numberOfLines={numberOfLines} testId={id('Title')}>
        {title}
      </Text>
      {Boolean(wage) && (
        <Text variant="h3" testId={id('Wage')}>
          {wage}
        </Text>
      )}
      <Text color="secondary" testId={id('Posted')}>
        {describePlace()}
      </Text>
      {Boolean(industry) && (
        <Text color="secondary" testId={id('Industry')}>
          {industry}
        </Text>
      )}
      {others.length > 0 && (
        <Box cx={styles.labels} testId={id('Labels')}>
          {others.map(
            (label, index) =>
              label && <JobLabelPill key={label.text} label={label} testId={id(`Label${index}`)} />,
          )}
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(0.5) },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1), marginTop: spacing(0.5) },
}));
