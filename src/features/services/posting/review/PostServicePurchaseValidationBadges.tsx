import { useIntl } from 'react-intl';
import { ServicePostSecurityFlag } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { CertaloVerification } from '@/kit/core/icons/CertaloVerification';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { postServicePurchaseMessages as messages } from './review.messages';

const TEST_ID = 'PostServicePurchaseValidationBadges';

/** How far the check of the poster's identity is. Who hasn't begun it is asked to by a dialog. */
export function PostServicePurchaseValidationBadges({
  securityFlag,
}: {
  securityFlag?: ServicePostSecurityFlag;
}) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isPending = securityFlag === ServicePostSecurityFlag.CertaloPending;
  if (securityFlag && !isPending) return null;
  return (
    <Box cx={styles.root} testId={`${TEST_ID}${isPending ? 'CertaloPending' : 'CertaloVerified'}`}>
      <CertaloVerification />
      <Text cx={styles.label}>
        {formatMessage(isPending ? messages.pendingStatus : messages.verifiedStatus)}
      </Text>
      {isPending ? <Spinner aria-hidden size={12} /> : <CheckOutlined color="primary" />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    padding: spacing(1.5, 2),
    borderWidth: 1,
    borderColor: palette.common.limestone,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.disabled,
  },
  label: { flex: 1 },
}));
