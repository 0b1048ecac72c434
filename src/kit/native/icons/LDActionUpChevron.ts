import { ChevronUpOutlined } from '@/kit/core/icons/ChevronUpOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionUpChevron = createLDIcon(ChevronUpOutlined);
