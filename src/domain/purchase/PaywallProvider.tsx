import { createContext, type PropsWithChildren, useContext, useState } from 'react';

/** How the options of a post fee are laid out, by the server's names for it. */
const layouts = {
  TILES: 'tiles',
  /** Tiles whose first line says what one post comes to. */
  PRICING_PACKAGES: 'pricingPackages',
  /** Only the legal texts: the button below says the price. */
  NON_SUBSCRIPTION: 'nonSubscription',
} as const;
type PaywallLayout = (typeof layouts)[keyof typeof layouts];

const isKnown = (version: string): version is keyof typeof layouts => version in layouts;

const PaywallContext = createContext<{
  paywallUIVersion?: PaywallLayout;
  /** A key of `paywallIconCategories`. */
  paywallIcon?: string;
  /** Takes the first layout that this app knows. */
  setPaywallUIVersion: (versions: readonly string[] | null | undefined) => void;
  setPaywallIcon: (icon: string | null | undefined) => void;
}>({ setPaywallUIVersion: () => {}, setPaywallIcon: () => {} });

export const usePaywallProvider = () => useContext(PaywallContext);

/** What the server has said about the look of a post fee; stands around the flow that asks. */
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
