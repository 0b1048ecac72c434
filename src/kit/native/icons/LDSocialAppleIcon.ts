import { AppleSignIn } from '@/kit/core/icons/AppleSignIn';
import { createLDIcon } from './createLDIcon';

export const LDSocialAppleIcon = createLDIcon(AppleSignIn);
