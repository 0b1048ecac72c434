import { useState } from 'react';
import { phoneMask } from '@/kit/core/form/masks';
import { LDAlertHelpLine } from './icons/LDAlertHelpLine';
import { LDInputCheckSuccess } from './icons/LDInputCheckSuccess';
import { LDSearch } from './icons/LDSearch';
import { LDInput } from './LDInput';
import { LDMaskedInput } from './LDMaskedInput';
import { LDValidatedInput } from './LDValidatedInput';
import { EmailValidator } from './validation/validators';

const validators = [EmailValidator];

function Inputs() {
  const [text, setText] = useState('Oak table');
  const [phone, setPhone] = useState('5551234567');
  const [price, setPrice] = useState('');
  const [email, setEmail] = useState('ann@lindora');
  return (
    <>
      <LDInput
        title="Title"
        toolTipText="Say what it is, and what makes it special."
        text={text}
        textChangeHandler={setText}
        onClear={() => setText('')}
        leftHelperText="Brand, colour and size help buyers."
      />
      <LDInput hint="Search" leadingIcon={LDSearch} />
      <LDInput title="Link" prefixText="lindora.test/" defaultText="ann" trailingIcon={LDInputCheckSuccess} />
      <LDInput title="Link" prefixText="lindora.test/" defaultText="ann" loading />
      <LDInput title="Password" defaultText="secret" secureTextEntry />
      <LDMaskedInput
        title="Phone"
        keyboardType="number-pad"
        mask={phoneMask}
        text={phone}
        textChangeHandler={setPhone}
      />
      <LDValidatedInput
        title="Email"
        text={email}
        textChangeHandler={setEmail}
        validators={validators}
        validateOnChange
        error={email === 'ann@lindora' ? 'Please enter a valid email address' : undefined}
      />
      <LDInput hint="$0" text={price} textChangeHandler={setPrice} textType="price" textAlign="center" />
      <LDInput title="What happened?" linesMinimum={3} />
      <LDInput
        title="On a photo"
        toolTipText="Stands out from what lies behind it."
        toolTipIcon={LDAlertHelpLine}
        defaultText="Oak table"
        backgroundColorOverride="highlight"
        borderColorOverride="black"
        cornerRadiusOverride="circle"
      />
    </>
  );
}

export const preview = { title: 'LDInput', Component: Inputs };
