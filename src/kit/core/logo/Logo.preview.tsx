import { Logo } from './Logo';

const variants = [
  'text',
  'premiumPurple',
  'premiumPurpleWrapped',
  'premium',
  'pro',
  'business',
  'forBusiness',
  'motors',
  'admin',
  'pride',
  'gyrant',
] as const;

export const preview = {
  title: 'Logo',
  Component: () => variants.map((variant) => <Logo key={variant} variant={variant} size={32} />),
};
