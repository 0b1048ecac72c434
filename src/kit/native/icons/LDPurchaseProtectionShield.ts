import { ShieldPurchaseProtection } from '@/kit/core/icons/ShieldPurchaseProtection';
import { createLDIcon } from './createLDIcon';

export const LDPurchaseProtectionShield = createLDIcon(ShieldPurchaseProtection);
