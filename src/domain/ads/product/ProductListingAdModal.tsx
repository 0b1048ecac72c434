import { useState } from 'react';
import { useIntl } from 'react-intl';
import { formatMoney, MoneyTrimType } from '@/config/format/money';
import { Button } from '@/kit/core/Button';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogHeader } from '@/kit/core/dialog/DialogHeader';
import { Image } from '@/kit/core/Image';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { adMessages as messages, soldByMessage } from '../ad.messages';
import { trackProductListingAdModalEvent } from '../tracking/adUiEvents';
import { ProductListingAdContent } from './ProductListingAdContent';
import { readTemplateField } from './productAd';
import type { ProductAdVariantProps } from './useProductListingAdCta';

/** Product details in a dialog, shown before the shop's page opens. */
export function ProductListingAdModal(props: ProductAdVariantProps) {
  const { ad, payload, navigateToPLA, testId } = props;
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const [isOpen, setIsOpen] = useState(false);
  const { image, itemName, lowPrice, price, sellerName, adSettings } = ad;
  const description = readTemplateField(ad, 'description');
  const close = () => setIsOpen(false);
  const ratio = (image?.width && image.height && image.width / image.height) || 1;

  return (
    <>
      <ProductListingAdContent
        {...props}
        onClick={() => {
          setIsOpen(true);
          trackProductListingAdModalEvent(payload);
        }}
      />
      <Dialog open={isOpen} onClose={close} aria-label={itemName ?? formatMessage(messages.sponsored)}>
        <DialogHeader title={formatMessage(messages.sponsored)} backAction={{ onClick: close }} />
        <DialogContent scrollable>
          <Image
            src={image?.url}
            alt={`${itemName} image`}
            resizeMode="contain"
            ratio={Math.max(ratio, 1)}
            cx={styles.picture}
          />
          <Text variant="h4">
            {formatMoney(lowPrice || price, MoneyTrimType.TwoDecimals)}
            {lowPrice && price && (
              <Text variant="h4" color="secondary" cx={styles.former}>
                {` ${formatMoney(price, MoneyTrimType.TwoDecimals)}`}
              </Text>
            )}
          </Text>
          <Text variant="secondaryBody1" numberOfLines={2}>
            {itemName}
          </Text>
          {sellerName && (
            <Text variant="secondaryBody2">{formatMessage(soldByMessage, { seller: sellerName })}</Text>
          )}
          {description && (
            <>
              <Text variant="secondaryBody1" component="h3">
                {formatMessage(messages.description)}
              </Text>
              <Text variant="secondaryBody2">{description}</Text>
            </>
          )}
        </DialogContent>
        <DialogActions>
          <Button
            variant="primary"
            fullWidth
            endIcon={OpenNewTabOutlined}
            onClick={() => {
              close();
              navigateToPLA();
            }}
            testId={`${testId}.ctaButton`}
          >
            {[adSettings?.ctaLabel, sellerName].filter(Boolean).join(' ')}
          </Button>
        </DialogActions>
      </Dialog>
    </>
  );
}

const useStyles = makeStyles(({ shape }) => ({
  picture: { width: '100%', maxHeight: 326, backgroundColor: '#FFFFFF', borderRadius: shape.borderRadius },
  former: { textDecorationLine: 'line-through' },
}));
