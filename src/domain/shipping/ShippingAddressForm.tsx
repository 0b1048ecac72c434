import { type ReactNode, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { doneBar } from '@/kit/native/doneBar';
import { LDButton, type LDButtonType } from '@/kit/native/LDButton';
import { LDFlex } from '@/kit/native/LDFlex';
import { LDInput, type LDInputHandle, type LDInputProps } from '@/kit/native/LDInput';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDSpacer } from '@/kit/native/LDSpacer';
import { LDStack } from '@/kit/native/LDStack';
import {
  type AddressField,
  missingFields,
  type PostalAddress,
  type TypedAddress,
  toTypedAddress,
} from './postalAddress';
import { shippingAddressMessages as messages } from './shippingAddress.messages';

export interface ShippingAddressFormProps {
  /** Address with which the form starts. */
  buyerAddress?: PostalAddress | null;
  includeName?: boolean;
  buttonTitle?: string;
  /** Button type, once the address is complete. */
  buttonType?: LDButtonType;
  loading?: boolean;
  onButtonTap: (address: TypedAddress) => void;
  /** Called at each press, to check the caller's own fields too: all that is missing is marked at once. */
  onCheck?: () => void;
  topChildren?: ReactNode;
  children?: ReactNode;
}

/** Address form for the United States. Nothing that a parcel needs can be left out. */
export function ShippingAddressForm({
  buyerAddress,
  includeName = true,
  buttonTitle,
  buttonType = 'primary',
  loading = false,
  onButtonTap,
  onCheck,
  topChildren,
  children,
}: ShippingAddressFormProps) {
  const { formatMessage } = useIntl();
  const [address, setAddress] = useState(() => toTypedAddress(buyerAddress));
  const [isChecked, setIsChecked] = useState(false);
  const missing = missingFields(address, includeName);

  const street1 = useRef<LDInputHandle>(null);
  const street2 = useRef<LDInputHandle>(null);
  const city = useRef<LDInputHandle>(null);
  const state = useRef<LDInputHandle>(null);
  const zip = useRef<LDInputHandle>(null);

  const fieldProps = (field: AddressField): LDInputProps => ({
    text: address[field] ?? '',
    textChangeHandler: (text) => setAddress((current) => ({ ...current, [field]: text })),
    error: isChecked && missing.includes(field) ? formatMessage(messages.missing) : undefined,
    autoCapitalize: 'words',
    autoCorrect: false,
    returnKeyType: 'next',
    submitBehavior: 'submit',
    baseTestID: `shipping-address-form.${field}`,
  });

  const submit = () => {
    setIsChecked(true);
    onCheck?.();
    if (missing.length === 0) onButtonTap(address);
  };

  return (
    <>
      <LDScrollView keyboardAvoidanceEnabled>
        <LDMargin direction="column" marginStep={4}>
          {topChildren && (
            <>
              {topChildren}
              <LDSpacer direction="column" sizeStep={4} />
            </>
          )}
          <LDStack direction="column" childSeparationStep={2}>
            {includeName && (
              <LDInput
                {...fieldProps('name')}
                title={formatMessage(messages.name)}
                autoComplete="name"
                onSubmitEditing={() => street1.current?.focus()}
              />
            )}
            <LDInput
              {...fieldProps('street1')}
              ref={street1}
              title={formatMessage(messages.street)}
              hint={formatMessage(messages.street1Hint)}
              autoComplete="address-line1"
              onSubmitEditing={() => street2.current?.focus()}
            />
            <LDInput
              {...fieldProps('street2')}
              ref={street2}
              hint={formatMessage(messages.street2Hint)}
              autoComplete="address-line2"
              onSubmitEditing={() => city.current?.focus()}
            />
            <LDFlex>
              <LDFlex grow={5} basis={0}>
                <LDInput
                  {...fieldProps('city')}
                  ref={city}
                  title={formatMessage(messages.city)}
                  autoComplete="postal-address-locality"
                  onSubmitEditing={() => state.current?.focus()}
                />
              </LDFlex>
              <LDFlex grow={0.2} basis={0} />
              <LDFlex grow={1} basis={64}>
                <LDInput
                  {...fieldProps('state')}
                  ref={state}
                  title={formatMessage(messages.state)}
                  autoCapitalize="characters"
                  autoComplete="postal-address-region"
                  inputCharLimit={2}
                  onSubmitEditing={() => zip.current?.focus()}
                />
              </LDFlex>
            </LDFlex>
            <LDFlex>
              <LDFlex grow={1} basis={0}>
                <LDInput
                  {...fieldProps('zip')}
                  ref={zip}
                  title={formatMessage(messages.zip)}
                  hint="#####"
                  keyboardType="number-pad"
                  autoComplete="postal-code"
                  keyboardBar={doneBar}
                  returnKeyType="done"
                  submitBehavior="blurAndSubmit"
                />
              </LDFlex>
              <LDFlex grow={2} basis={0} />
            </LDFlex>
          </LDStack>
          {children}
        </LDMargin>
      </LDScrollView>
      <LDMargin direction="column" marginStep={4} marginTopStep={0}>
        <LDButton
          title={buttonTitle ?? formatMessage(messages.submit)}
          buttonType={missing.length > 0 ? 'disabled' : buttonType}
          loading={loading}
          onClick={submit}
          baseTestID="shipping-address-form.submit"
        />
      </LDMargin>
    </>
  );
}
