import type { ComponentProps } from 'react';
import type { FormElement as NativeFormElement } from './FormElement';

/** Password managers look for fields in a form, and some of them submit it. The browser itself must never do so. */
export const FormElement = ({ onSubmit, children }: ComponentProps<typeof NativeFormElement>) => (
  <form
    method="post"
    noValidate
    style={{ display: 'contents' }}
    onSubmit={(event) => {
      event.preventDefault();
      onSubmit();
    }}
  >
    {children}
  </form>
);
