import { TermsOfService } from '@/kit/core/icons/TermsOfService';
import { createLDIcon } from './createLDIcon';

export const LDAcceptTermsDocumentIcon = createLDIcon(TermsOfService, 120);
