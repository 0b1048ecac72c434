import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import type { LDInputHandle, LDInputProps } from '@/kit/native/LDInput';
import { paymentsMessages } from '../payments.messages';
import { setTextEntryPrivateRef } from '../setTextEntryPrivateRef';
import { identityMessages as messages } from './identity.messages';

/** The two fields for a legal name, as their properties. */
export function useNameFields() {
  const { formatMessage } = useIntl();
  const [firstName, setFirstName] = useState('');
  const [lastName, setLastName] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const lastNameField = useRef<LDInputHandle>(null);

  const common = (text: string): LDInputProps => ({
    text,
    error: isChecked && !text ? formatMessage(paymentsMessages.required) : undefined,
    autoCapitalize: 'words',
    autoCorrect: false,
  });
  const firstNameProps: LDInputProps = {
    ...common(firstName),
    ref: setTextEntryPrivateRef,
    title: formatMessage(messages.firstName),
    textChangeHandler: setFirstName,
    autoComplete: 'given-name',
    returnKeyType: 'next',
    submitBehavior: 'submit',
    onSubmitEditing: () => lastNameField.current?.focus(),
    baseTestID: 'kyc-1-screen.first-name-input',
  };
  const lastNameProps: LDInputProps = {
    ...common(lastName),
    ref: (field) => {
      lastNameField.current = field;
      setTextEntryPrivateRef(field);
    },
    title: formatMessage(messages.lastName),
    textChangeHandler: setLastName,
    autoComplete: 'family-name',
    baseTestID: 'kyc-1-screen.last-name-input',
  };

  return {
    firstNameProps,
    lastNameProps,
    name: { first_name: firstName, last_name: lastName },
    isComplete: Boolean(firstName && lastName),
    /** Marks what is missing. */
    check: () => setIsChecked(true),
  };
}
