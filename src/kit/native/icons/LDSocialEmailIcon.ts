import { EmailOutlined } from '@/kit/core/icons/EmailOutlined';
import { createLDIcon } from './createLDIcon';

export const LDSocialEmailIcon = createLDIcon(EmailOutlined);
