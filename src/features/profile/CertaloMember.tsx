import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { CertaloVerificationBadge } from '@/kit/core/icons/CertaloVerificationBadge';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { profileMessages } from './profile.messages';

/** Badge of people whose identity was checked. */
export function CertaloMember() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box cx={styles.root}>
      <CertaloVerificationBadge fontSize="small" />
      <Text variant="secondaryBody2">{formatMessage(profileMessages.certaloMember)}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
}));
