import { HelpOutlined } from '@/kit/core/icons/HelpOutlined';
import { createLDIcon } from './createLDIcon';

export const LDAlertHelpLine = createLDIcon(HelpOutlined);
