import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { LDClickableHighlight } from '@/kit/native/LDClickableHighlight';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import type { TextType } from '@/kit/native/theme/textTypes';
import { formatPlaceLine, type PostalAddress } from './postalAddress';
import { shippingAddressMessages as messages } from './shippingAddress.messages';

interface ShippingAddressRowProps {
  title?: string;
  titleType?: TextType;
  address?: PostalAddress | null;
  /** Missing address: somebody tried to go on without one. */
  showError?: boolean;
  tapHandler?: () => void;
  /** Screen name, with which the test id begins. */
  screenName: string;
}

/** Shipping address: where a parcel goes, and the way to change it. */
export function ShippingAddressRow({
  title,
  titleType = 'primaryBody1',
  address,
  showError = false,
  tapHandler,
  screenName,
}: ShippingAddressRowProps) {
  const { formatMessage } = useIntl();
  const { name, street1, street2 } = address ?? {};
  const lines = address ? [name, street1, street2, formatPlaceLine(address)].filter(Boolean) : [];
  const required = ` ${formatMessage(messages.required)}`;
  return (
    <LDStack direction="column" childSeparationStep={2}>
      <LDText textType={titleType}>
        {title ?? formatMessage(messages.shippingAddress)}
        {!address && (
          <LDText textType={titleType} color={showError ? 'error' : 'primary'}>
            {required}
          </LDText>
        )}
      </LDText>
      <LDClickableHighlight
        underlayColor="crystalPressed"
        testID={`${screenName}ShippingAddress`}
        onClick={tapHandler}
      >
        <LDStack direction="row" axisDistribution="space-between" childSeparationStep={4}>
          <LDStack direction="column" grow={1}>
            <ErrorText variant="primaryBody2">
              {!address && showError && formatMessage(messages.addressError)}
            </ErrorText>
            {lines.length > 0 && <LDText>{lines.join('\n')}</LDText>}
          </LDStack>
          <LDText color="link">{formatMessage(address ? commonActions.edit : commonActions.add)}</LDText>
        </LDStack>
      </LDClickableHighlight>
    </LDStack>
  );
}
