import { GoogleSignIn } from '@/kit/core/icons/GoogleSignIn';
import { createLDIcon } from './createLDIcon';

export const LDSocialGoogleIcon = createLDIcon(GoogleSignIn);
