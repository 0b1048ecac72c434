import { createContext, type PropsWithChildren, useContext, useState } from 'react';

/** Layouts for the options of a post fee, by the server's names for them. */
const layouts = {
  TILES: 'tiles',
  /** Pricing packages: tiles whose first line says what one post comes to. */
  PRICING_PACKAGES: 'pricingPackages',
  /** Without a subscription there are only the legal texts: the button below says the price. */
  NON_SUBSCRIPTION: 'nonSubscription',
} as const;
type PaywallLayout = (typeof layouts)[keyof typeof layouts];

const isKnown = (version: string): version is keyof typeof layouts => version in layouts;

const PaywallContext = createContext<{
  paywallUIVersion?: PaywallLayout;
  /** Icon of the paywall, a key of `paywallIconCategories`. */
  paywallIcon?: string;
  /** Sets the layout: the first that this app knows. */
  setPaywallUIVersion: (versions: readonly string[] | null | undefined) => void;
  setPaywallIcon: (icon: string | null | undefined) => void;
}>({ setPaywallUIVersion: () => {}, setPaywallIcon: () => {} });

export const usePaywallProvider = () => useContext(PaywallContext);

/** Post fee's look, as the server has said it; stands around the flow that asks. */
export function PaywallProvider({ children }: PropsWithChildren) {
  const [paywallUIVersion, setVersion] = useState<PaywallLayout>();
  const [paywallIcon, setIcon] = useState<string>();
  const [setters] = useState({
    setPaywallUIVersion: (versions: readonly string[] | null | undefined) => {
      const known = versions?.find(isKnown);
      setVersion(known && layouts[known]);
    },
    setPaywallIcon: (icon: string | null | undefined) => setIcon(icon ?? undefined),
  });
  return <PaywallContext value={{ paywallUIVersion, paywallIcon, ...setters }}>{children}</PaywallContext>;
}

export const usePaywallUINonSubscriptionLayoutExperiment = () =>
  usePaywallProvider().paywallUIVersion === layouts.NON_SUBSCRIPTION;

export const usePaywallUISubscriptionPricingPackages = () =>
  usePaywallProvider().paywallUIVersion === layouts.PRICING_PACKAGES;
