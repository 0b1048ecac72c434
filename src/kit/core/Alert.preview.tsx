import { Alert } from './Alert';

const variants = ['info', 'success', 'warning', 'error'] as const;
const text = 'A notice that is long enough to run over two lines.';

export const preview = {
  title: 'Alert',
  Component: () =>
    variants.map((variant) => (
      <Alert key={variant} variant={variant} onClose={() => undefined}>
        {text}
      </Alert>
    )),
};
