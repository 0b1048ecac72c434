import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type ApplyAction, findApplyAction } from './applyActions';
import { EmployerLogo } from './EmployerLogo';
import { HighlightedJobLabel, type JobLabel, JobLabelPill } from './JobLabels';
import { describeJobAddress, type JobAddress } from './jobAddress';
import { rowPostedMessage } from './jobs.messages';
import { useFormatDatePosted } from './useFormatDatePosted';

export type FeedJobRowVariant = 'default' | 'bordered' | 'noLogo' | 'highlightedLabel' | 'noPostedDateRow';

export interface FeedJobRowProps extends AccessibilityProps {
  title: string;
  employerName: string;
  imageSrc?: string;
  label?: JobLabel;
  datePosted?: string;
  address?: JobAddress;
  wage?: string;
  actionType?: ApplyAction;
  /** Callbacks of the apply button; without either the row has none. */
  onApplyNowClick?: () => void;
  onCallToActionClick?: () => void;
  onClick: () => void;
  variant?: FeedJobRowVariant;
  /** Lines of the title. */
  numberOfLines?: number;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

interface Layout {
  hasLogo: boolean;
  label: 'pill' | 'bullet' | 'highlight';
  /** The place follows the employer; otherwise that has a line of its own, and the place follows the date. */
  placeFollowsEmployer: boolean;
}

const standard: Layout = { hasLogo: true, label: 'pill', placeFollowsEmployer: false };

const layouts: Record<FeedJobRowVariant, Layout> = {
  default: standard,
  bordered: standard,
  noLogo: { ...standard, hasLogo: false, label: 'bullet' },
  highlightedLabel: { ...standard, hasLogo: false, label: 'highlight' },
  noPostedDateRow: { hasLogo: false, label: 'pill', placeFollowsEmployer: true },
};

/** One job of a list. */
export function FeedJobRow({
  title,
  employerName,
  imageSrc,
  label,
  datePosted,
  address = {},
  wage,
  actionType,
  onApplyNowClick,
  onCallToActionClick,
  variant = 'default',
  numberOfLines = 1,
  testId,
  ...props
}: FeedJobRowProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { formatDate } = useFormatDatePosted();
  const layout = layouts[variant];
  const act = onApplyNowClick ?? onCallToActionClick;
  const action = findApplyAction(actionType);
  const id = (part: string) => testId && `${testId}${part}`;

  const prefix = layout.placeFollowsEmployer ? employerName : formatDate(datePosted);
  const place = describeJobAddress({ city: address.city, state: address.state });
  const posted = prefix && place ? formatMessage(rowPostedMessage, { prefix, place }) : prefix || place;

  const row = (
    <ButtonBase {...props} fullWidth cx={[styles.row, !act && styles.frame]} testId={testId}>
      {layout.hasLogo && <EmployerLogo src={imageSrc} size={LOGO_SIZE} testId={id('DefaultLogo')} />}
      <Box cx={styles.texts}>
        {label && layout.label === 'bullet' && (
          <Box cx={styles.bulletLine}>
            <Box cx={styles.bullet} />
            <Text variant="tertiaryBody1" noWrap cx={styles.bulletText} testId={id('LabelBullet')}>
              {label.text}
            </Text>
          </Box>
        )}
        {label && layout.label === 'highlight' && (
          <HighlightedJobLabel text={label.text} testId={id('HighlightedLabel')} />
        )}
        <Text variant="primaryBody1" numberOfLines={numberOfLines} testId={id('Title')}>
          {title}
        </Text>
        {Boolean(wage) && (
          <Text variant="secondaryBody1" numberOfLines={2} testId={id('Wage')}>
            {wage}
          </Text>
        )}
        {!layout.placeFollowsEmployer && Boolean(employerName) && (
          <Text variant="secondaryBody2" color="secondary" numberOfLines={2} testId={id('EmployerName')}>
            {employerName}
          </Text>
        )}
        <Text variant="secondaryBody2" color="secondary" numberOfLines={2} testId={id('Posted')}>
          {posted}
        </Text>
        {label && layout.label === 'pill' && (
          <Box cx={styles.pill}>
            <JobLabelPill label={label} testId={id('Label')} />
          </Box>
        )}
      </Box>
      {layout.hasLogo && (
        <Box cx={styles.chevron}>
          <ChevronRightOutlinedRight testId={id('Chevron')} />
        </Box>
      )}
    </ButtonBase>
  );
  if (!act) return row;
  // Beside the row rather than in it: screen readers find no button inside another.
  return (
    <Box cx={styles.frame}>
      {row}
      <Button
        variant="flat"
        size="small"
        startIcon={action.icon}
        onClick={act}
        cx={[styles.action, layout.hasLogo && styles.besideLogo]}
        testId={id('CtaButton')}
      >
        {formatMessage(action.label)}
      </Button>
    </Box>
  );
}

const LOGO_SIZE = 48;

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  row: { flexDirection: 'row', gap: spacing(2), padding: spacing(2) },
  frame: {
    marginBottom: spacing(1),
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
  },
  texts: { flex: 1, minWidth: 0, gap: spacing(0.25) },
  bulletLine: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.75) },
  bullet: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.success.main },
  bulletText: { flexShrink: 1 },
  pill: { alignItems: 'flex-start', marginTop: spacing(0.5) },
  action: { alignSelf: 'flex-start', marginTop: spacing(-1), marginBottom: spacing(1) },
  besideLogo: { marginLeft: LOGO_SIZE + spacing(2) },
  chevron: { alignSelf: 'center' },
}));
