import { LDValidatedForm } from './LDValidatedForm';
import { LDValidatedFormButton } from './LDValidatedFormButton';
import { LDValidatedFormInput } from './LDValidatedFormInput';
import { EmailValidator, MaxLengthValidator, RequiredValidator } from './validation/validators';

const validators = {
  name: [RequiredValidator, MaxLengthValidator(30)],
  email: [RequiredValidator, EmailValidator],
};
const save = () => new Promise((resolve) => setTimeout(resolve, 2000));

export const preview = {
  title: 'LDValidatedForm',
  Component: () => (
    <LDValidatedForm validators={validators}>
      <LDValidatedFormInput role="name" title="Name" returnKeyType="next" />
      <LDValidatedFormInput role="email" title="Email" text="ann@lindora" returnKeyType="done" />
      <LDValidatedFormButton title="Save" onClick={save} />
    </LDValidatedForm>
  ),
};
