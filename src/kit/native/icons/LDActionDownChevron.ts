import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionDownChevron = createLDIcon(ChevronDownOutlined);
