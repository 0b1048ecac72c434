import { useIntl } from 'react-intl';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useSettingsWebViewLinks } from '../session/useSettingsWebViewLinks';
import { legalPageMessages as messages } from './legalPages.messages';

/** The pages that people agree to when they buy. */
export function useLegalPages() {
  const { formatMessage } = useIntl();
  const { LindoraTerms, LindoraPrivacy } = useSettingsWebViewLinks();
  return {
    openTerms: () => void LDCommonNavs.presentWebView(LindoraTerms, formatMessage(messages.terms)),
    openPrivacy: () => void LDCommonNavs.presentWebView(LindoraPrivacy, formatMessage(messages.privacy)),
  };
}
