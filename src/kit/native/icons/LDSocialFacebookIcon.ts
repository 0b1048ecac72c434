import { Facebook } from '@/kit/core/icons/Facebook';
import { createLDIcon } from './createLDIcon';

export const LDSocialFacebookIcon = createLDIcon(Facebook);
