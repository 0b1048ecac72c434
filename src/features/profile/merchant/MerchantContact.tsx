import { useIntl } from 'react-intl';
import { AccountScreenNames } from '@/analytics/account/accountNames';
import { formatPhoneNumber } from '@/config/format/phone';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDEmailEnvelope } from '@/kit/native/icons/LDEmailEnvelope';
import { LDPhoneIcon } from '@/kit/native/icons/LDPhoneIcon';
import { LDButton } from '@/kit/native/LDButton';
import { OpenURL } from '@/navigation/OpenURL';
import { useCallBusiness } from '../business/useCallBusiness';
import type { Merchant } from './MerchantInfo';
import { merchantMessages as messages } from './merchant.messages';

/** The ways to reach a store. */
export function MerchantContact({
  phoneNumber,
  emailAddress,
}: Pick<Merchant, 'phoneNumber' | 'emailAddress'>) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const callMerchant = useCallBusiness(AccountScreenNames.PublicProfileBusiness);
  return (
    <Box cx={styles.root}>
      {phoneNumber && (
        <LDButton
          title={formatPhoneNumber(phoneNumber) || phoneNumber}
          icon={LDPhoneIcon}
          onClick={() => callMerchant(phoneNumber)}
        />
      )}
      {emailAddress && (
        <LDButton
          buttonType="secondary"
          title={formatMessage(messages.contactBusiness)}
          icon={LDEmailEnvelope}
          onClick={() => OpenURL.openEmail(emailAddress)}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2), paddingHorizontal: spacing(2) } }));
