import { Box } from '@/kit/core/Box';
import { Pill } from '@/kit/core/Pill';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

export interface JobLabel {
  text: string;
  /** "attention" makes an urgent label stand out. */
  type: 'regular' | 'attention';
}

export const JobLabelPill = ({ label: { text, type }, testId }: { label: JobLabel; testId?: string }) => (
  <Pill label={text} size="small" variant={type === 'attention' ? 'attention' : 'tertiary'} testId={testId} />
);

/** Stands above a title. */
export function HighlightedJobLabel({ text, testId }: { text: string; testId?: string }) {
  const styles = useStyles();
  return (
    <Box cx={styles.highlight} testId={testId}>
      <Text variant="tertiaryBody1" noWrap cx={styles.highlightText}>
        {text}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  highlight: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    padding: spacing(0.25, 1),
    borderRadius: shape.borderRadiusSmall,
    backgroundColor: palette.common.premiumBanner,
  },
  highlightText: { color: palette.common.premiumPurpleText },
}));
