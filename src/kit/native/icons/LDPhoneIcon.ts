import { PhoneOutlined } from '@/kit/core/icons/PhoneOutlined';
import { createLDIcon } from './createLDIcon';

export const LDPhoneIcon = createLDIcon(PhoneOutlined);
