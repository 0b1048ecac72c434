import { Logo } from './Logo';

const variants = ['text', 'premiumPurple', 'premium', 'pro', 'forBusiness', 'motors', 'gyrant'] as const;

export const preview = {
  title: 'Logo',
  Component: () => variants.map((variant) => <Logo key={variant} variant={variant} size={32} />),
};
