import type { AdTileType } from '@/graphql/generated/schema';

type Text = string | null | undefined;
type Addresses = readonly string[] | null | undefined;

/** An ad of any kind, as far as its reports need it. */
export interface TrackableAd {
  ldAdId?: Text;
  adNetwork?: Text;
  tileType?: AdTileType | null;
  adRequestId?: Text;
  adExperimentId?: Text;
  experimentDataHash?: Text;
  searchId?: Text;
  /** The ad unit, for ads of Google. */
  clientId?: Text;
  impressionFeedbackUrl?: Text;
  impressionUrls?: Addresses;
  viewableImpressionUrls?: Addresses;
  clickFeedbackUrl?: Text;
  clickReturnUrl?: Text;
  adSettings?: { repeatClickRefractoryPeriodMillis?: number | null } | null;
}

export interface AdTrackingPayload {
  trackableAd: TrackableAd;
  screenName: string;
  feedIndex?: number;
  itemId?: string;
  contentType?: string;
  /** Called when nobody could be told that the ad has been seen. */
  onImpressionError?: (error: unknown) => void;
}

export interface AdClickPayload extends AdTrackingPayload {
  /** The analytics of whoever shows the ad; not called for clicks that don't count. */
  onClickLog?: () => void;
  /** Parameters added to the address that is told of the click. */
  queryParams?: Record<string, string>;
}

/** Who asked the ad network. */
export const AdRequestOrigin = {
  LDGoogleAd: 'LDGoogleAd',
  LDGoogleAdProvider: 'LDGoogleAdProvider',
} as const;

export interface AdLoadPayload extends AdTrackingPayload {
  requestOrigin: (typeof AdRequestOrigin)[keyof typeof AdRequestOrigin];
  /** Opt-outs: what the person has forbidden. */
  outPPID?: boolean;
  doNotSell?: boolean;
  fromCache?: boolean;
  prebiddingErrors?: Readonly<Record<string, string>>;
  totalTimeMS?: number;
}
