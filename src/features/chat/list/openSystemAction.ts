import type { ChatMessageFragment } from '@/graphql/generated/chat';
import { LDNavigation } from '@/navigation/LDNavigation';
import { openLink } from '@/navigation/openLink';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { randomUUID } from '@/platform/random';

type Context = NonNullable<NonNullable<ChatMessageFragment['metadata']>['systemMessageContext']>;
type SystemAction = NonNullable<Context['actions']>[number];

/** The button that leads from a sold item to similar ones; the backend names it so. */
export const SOLD_ITEM_CTA_TEXT = 'Search for similar items';

/** Does what a button in a notice of the marketplace promises. */
export function openSystemAction({ actionPath, actionText, externalURL }: SystemAction) {
  if (actionPath) {
    const isSearch = actionText === SOLD_ITEM_CTA_TEXT;
    LDNavigation.navigateToActionPath(
      isSearch ? LDUrlUtilities.appendQueryParams(actionPath, { userSearchId: randomUUID() }) : actionPath,
    );
  } else if (externalURL) {
    openLink(externalURL, { otherSites: 'browser' });
  }
}
