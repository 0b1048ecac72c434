import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { createLDIcon } from './createLDIcon';

export const LDWarningIconLine = createLDIcon(WarningOutlined);
