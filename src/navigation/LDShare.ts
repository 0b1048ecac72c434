import { openShareSheet } from '@/platform/other-apps/share';
import { links } from '@/platform/services/links';
import { LDCommonNavs } from './LDCommonNavs';

export interface ShareContent {
  title?: string;
  /** Text before the address. */
  message?: string;
  /** An address or a path of the app; shared as a short link. */
  url?: string;
  desktopUrl?: string;
  fallbackUrl?: string;
}

export interface ShareOptions {
  /** Shares the address as it is, not as a short link. */
  skipUrlMutation?: boolean;
}

/** Where the app's own texts are looked for in what people write, message and link stand one blank apart. */
const joinText = (message: string | undefined, url: string | undefined) =>
  message === undefined ? (url ?? '') : `${message} ${url ?? ''}`;

export const LDShare = {
  /**
   * Opens the share sheet and answers whether something was shared. A failure shows the error dialog; closing the
   * sheet is none.
   */
  share: async (
    { title, message, url, desktopUrl, fallbackUrl }: ShareContent,
    { skipUrlMutation = false }: ShareOptions = {},
    linkData?: unknown,
  ): Promise<boolean> => {
    if (message === undefined && url === undefined)
      throw new Error('Share content must include either a message or a url');
    try {
      const link =
        url && !skipUrlMutation ? await links.createShortLink(url, desktopUrl, fallbackUrl, linkData) : url;
      const { success } = await openShareSheet({ title, text: joinText(message, link), icon: link });
      return success;
    } catch (error) {
      LDCommonNavs.presentError({ error });
      return false;
    }
  },
};
