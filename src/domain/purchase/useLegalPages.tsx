import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Link } from '@/kit/core/Link';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useSettingsWebViewLinks } from '../session/useSettingsWebViewLinks';
import { legalPageMessages as messages } from './legalPages.messages';

/** Legal pages that people agree to when they buy. */
export function useLegalPages() {
  const { formatMessage } = useIntl();
  const { LindoraTerms, LindoraPrivacy } = useSettingsWebViewLinks();
  const openTerms = () => void LDCommonNavs.presentWebView(LindoraTerms, formatMessage(messages.terms));
  const openPrivacy = () => void LDCommonNavs.presentWebView(LindoraPrivacy, formatMessage(messages.privacy));
  const linkTo = (open: () => void) => (parts: ReactNode[]) => (
    <Link variant="inherit" onClick={open}>
      {parts}
    </Link>
  );
  return {
    openTerms,
    openPrivacy,
    /** Links for a sentence that leads to both legal pages. */
    links: { linkTerms: linkTo(openTerms), linkPrivacy: linkTo(openPrivacy) },
  };
}
