import { createListeners } from '@/platform/createListeners';

/**
 * Menus, selects, action sheets and hints that lie open over the screens: each adds how to close it. A link or
 * notification tells them before it opens its page, which would come up below them. What holds typed text, a payment or an error
 * doesn't belong here.
 */
export const openMenus = createListeners();
