import { isForbidden, isUnauthorized } from '@/data/errors/refusals';
import { toClientError } from '@/data/errors/toClientError';
import { UnfinishedChallengeError } from '@/data/errors/UnfinishedChallengeError';
import { isOpen } from './isOpen';
import { LDNavigation } from './LDNavigation';
import { navigationRef } from './navigationRef';
import { WebViewRoute } from './routes/core';
import { LDNavigableRoute } from './routes/LDNavigableRoute';

type ErrorInformation = {
  error?: unknown;
  /** Error details from the server: title, message, icon, actions. */
  ldException?: object;
  confirmExistingEmailError?: unknown;
  onDismiss?: () => void;
};

type ListingReference = { listingId?: string | null; id?: string | number | null };

/** Texts, numbers, records and lists; of an error its own fields. Route parameters are kept and compared as data. */
function toPlainData(information: object): object {
  try {
    return JSON.parse(JSON.stringify(information));
  } catch {
    return {};
  }
}

/** Errors of an ended session aren't shown: "Please log in again" is open and explains them already. */
const isAboutEndedSession = (error: unknown) =>
  (isUnauthorized(error) || isForbidden(error)) && isOpen(LDNavigableRoute.JwtTokenRefreshFailed);

/** Shows the error dialog once the router is free: the dialog or sheet that asked often still closes. */
function presentError({ error, onDismiss, ...information }: ErrorInformation) {
  // People who left a challenge unfinished know why the request failed.
  if (error instanceof UnfinishedChallengeError) return;
  const copy = toPlainData({ ...information, error: toClientError(error) ?? error });
  LDNavigation.performWhenAvailable(() => {
    if (!isAboutEndedSession(error)) {
      LDNavigation.navigateToRoute(LDNavigableRoute.ErrorDialog, { ...copy, onDismiss });
    }
  });
}

const presentLocationPicker = (props: object): void => {
  LDNavigation.navigateToRoute(LDNavigableRoute.LocationPicker, props);
};

async function presentWebView(url: string, title?: string): Promise<void> {
  if (navigationRef.isReady()) navigationRef.navigate(WebViewRoute.WebView, { url, title });
}

function postFlowPropsForEditingListing(listing?: ListingReference | null) {
  return listing
    ? { listingId: listing.listingId ?? undefined, itemId: Math.trunc(Number(listing.id)) || 0 }
    : undefined;
}

function postFlowPropsToPostAnotherListing(listing?: ListingReference | null) {
  const props = postFlowPropsForEditingListing(listing);
  return props && { ...props, isSellAnotherFlow: true };
}

/** On a screen of its own: below may lie a post that is being written, or one that has just been posted. */
function openPostFlow(props: object | undefined) {
  if (props) LDNavigation.navigateToRoute(LDNavigableRoute.PostStack, props, { navMethodOverride: 'push' });
}

/** `editAtStep` tells how many steps further than the first the change begins. */
function editListing(listing?: ListingReference | null, editAtStep?: number) {
  const props = postFlowPropsForEditingListing(listing);
  openPostFlow(props && { ...props, editAtStep });
}

const sellAnotherListing = (listing?: ListingReference | null) =>
  openPostFlow(postFlowPropsToPostAnotherListing(listing));

/** The destinations that every feature needs. */
export const LDCommonNavs = {
  presentError,
  presentLocationPicker,
  presentWebView,
  editListing,
  sellAnotherListing,
  postFlowPropsForEditingListing,
  postFlowPropsToPostAnotherListing,
};
