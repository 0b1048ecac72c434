import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { createLDIcon } from './createLDIcon';

export const LDCheckIcon = createLDIcon(CheckOutlined);
