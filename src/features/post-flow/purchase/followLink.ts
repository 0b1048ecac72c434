import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';

/** The server names a page of the website, or a place in the app. */
export function followLink(href: string | null | undefined): void {
  if (!href) return;
  if (href.includes('.')) void LDCommonNavs.presentWebView(href);
  else void LDNavigation.navigateToActionPath(href);
}
