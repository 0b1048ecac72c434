import { InlineChallengeLockAndKey } from '@/kit/core/icons/InlineChallengeLockAndKey';
import { createLDIcon } from './createLDIcon';

export const LDTwoFactorLock = createLDIcon(InlineChallengeLockAndKey, 120);
