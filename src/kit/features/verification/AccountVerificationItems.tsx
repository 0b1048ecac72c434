import { Box, type BoxProps } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { IconVerificationStatus } from './IconVerificationStatus';
import { getVerificationIcon, getVerificationTitle, type VerificationItem } from './verificationKinds';

export interface AccountVerificationItemsProps extends BoxProps {
  verifications: readonly VerificationItem[];
  /** Called for verifications that are still open; the others can't be pressed. */
  onVerificationClick?: (verification: VerificationItem) => void;
}

const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** All verifications in a row, each with its status. */
export function AccountVerificationItems({
  verifications,
  onVerificationClick,
  cx,
  testId = '',
  ...props
}: AccountVerificationItemsProps) {
  const styles = useStyles();
  return (
    <Box {...props} cx={[styles.root, cx]} testId={testId || undefined}>
      {verifications.map((verification) => {
        const { type, status, statusLabel } = verification;
        const title = verification.title || getVerificationTitle(type);
        const isOpen = status === 'unverified';
        return (
          <Box key={type} cx={styles.cell}>
            <IconButton
              aria-label={title}
              aria-disabled={!isOpen}
              accessibilityValue={{ text: status }}
              feedback={isOpen}
              onClick={isOpen ? () => onVerificationClick?.(verification) : undefined}
              cx={styles.button}
              testId={`${testId}${title}`}
            >
              <IconVerificationStatus icon={getVerificationIcon(type)} status={status} title={title} />
            </IconButton>
            {statusLabel && (
              <Text variant="secondaryBody2" color="secondary" align="center">
                {capitalize(status)}
              </Text>
            )}
          </Box>
        );
      })}
    </Box>
  );
}

const useStyles = makeStyles(({ shape, spacing }) => ({
  root: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: spacing(1),
    margin: spacing(4, 0, 3),
  },
  cell: { flexShrink: 1, alignItems: 'center' },
  /** Button grows with its title. */
  button: { width: 'auto', height: 'auto', borderRadius: shape.borderRadius },
}));
