import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ItemStoreHours, type ItemStoreHoursProps } from './ItemStoreHours';
import { ItemStoreInfoRow } from './ItemStoreInfoRow';
import { itemStoreInfoMessages as messages } from './itemStoreInfo.messages';
import { formatStoreAddress, type StoreAddress } from './storeAddress';

export interface ItemStoreInfoProps extends Partial<ItemStoreHoursProps> {
  address?: StoreAddress | null;
  website?: string | null;
  phone?: string | null;
  onAddressClick?: (address: string) => void;
  onWebsiteClick?: (website: string) => void;
  onPhoneClick?: (phone: string) => void;
  testId?: string;
}

/** Contact and opening hours of a business; nothing for one that tells neither. */
export function ItemStoreInfo({
  address,
  website,
  phone,
  hours,
  onAddressClick,
  onWebsiteClick,
  onPhoneClick,
  testId,
  ...hoursProps
}: ItemStoreInfoProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { primaryAddress, addressDetails } = formatStoreAddress(address);
  const wholeAddress = typeof address === 'string' ? address : `${primaryAddress}, ${addressDetails}`;
  if (!primaryAddress && !website && !phone && !hours) return null;
  return (
    <Box
      role="list"
      aria-label={formatMessage(messages.businessInformation)}
      cx={styles.root}
      testId={testId}
    >
      {primaryAddress && (
        <ItemStoreInfoRow
          variant="address"
          info={primaryAddress}
          secondaryInfo={addressDetails}
          onClick={onAddressClick && (() => onAddressClick(wholeAddress))}
        />
      )}
      {website && (
        <ItemStoreInfoRow
          variant="website"
          info={website.split('?')[0] ?? ''}
          onClick={onWebsiteClick && (() => onWebsiteClick(website))}
        />
      )}
      {phone && (
        <ItemStoreInfoRow
          variant="phone"
          info={phone}
          onClick={onPhoneClick && (() => onPhoneClick(phone))}
        />
      )}
      {hours && <ItemStoreHours {...hoursProps} hours={hours} />}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2) } }));
