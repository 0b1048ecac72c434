import { useIntl } from 'react-intl';
import type { AccessibilityProps } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { EmployerLogo } from './EmployerLogo';
import { describeJobAddress, type JobAddress } from './jobAddress';
import { jobPostMessages as messages } from './jobPost.messages';
import { useJobPostStatusLabel } from './useJobPostStatusLabel';

interface JobPostItemProps extends AccessibilityProps {
  title: string;
  location: JobAddress;
  imageSrc?: string;
  /** "ACTIVE", "PENDING", "REJECTED", "REMOVED", "HIRED" or "EXPIRED". */
  status?: string;
  dueDate?: string;
  /** When the status last changed. */
  updatedDate?: string;
  onClick?: () => void;
  onEdit?: () => void;
  onClose?: () => void;
  testId?: string;
}

/** One of the jobs that somebody has posted. */
export function JobPostItem({
  title,
  location,
  imageSrc,
  status,
  dueDate,
  updatedDate,
  onClick,
  onEdit,
  onClose,
  testId,
  ...props
}: JobPostItemProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { statusLabel, showActions } = useJobPostStatusLabel(dueDate, status, updatedDate);
  const content = (
    <>
      <EmployerLogo src={imageSrc} size={LOGO_SIZE} testId={testId} />
      <Box cx={styles.texts}>
        <Text variant="secondaryBody1" noWrap>
          {statusLabel}
        </Text>
        <Text color="secondary" numberOfLines={2}>
          {title}
        </Text>
        <Text color="secondary" noWrap>
          {describeJobAddress({ city: location.city, state: location.state })}
        </Text>
      </Box>
    </>
  );
  // The actions stand below the row rather than in it: screen readers find no button inside another.
  return (
    <Box>
      {onClick ? (
        <ButtonBase {...props} fullWidth onClick={onClick} cx={styles.row} testId={testId}>
          {content}
          <ChevronRightOutlinedRight cx={styles.chevron} testId={testId && `${testId}.chevron`} />
        </ButtonBase>
      ) : (
        <Box {...props} cx={styles.row}>
          {content}
        </Box>
      )}
      {showActions && (onEdit || onClose) && (
        <Box cx={styles.actions}>
          {onEdit && (
            <Link variant="secondaryBody1" onClick={onEdit} testId={testId && `${testId}OnEdit`}>
              {formatMessage(messages.edit)}
            </Link>
          )}
          {onEdit && onClose && <Divider cx={styles.divider} />}
          {onClose && (
            <Link variant="secondaryBody1" onClick={onClose} testId={testId && `${testId}OnClose`}>
              {formatMessage(messages.close)}
            </Link>
          )}
        </Box>
      )}
    </Box>
  );
}

const LOGO_SIZE = 64;

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing(2) },
  texts: { flex: 1, alignItems: 'flex-start' },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    marginLeft: LOGO_SIZE + spacing(2),
  },
  divider: { width: 1, height: 12, alignSelf: 'center' },
  chevron: { alignSelf: 'center' },
}));
