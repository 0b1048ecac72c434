import { ChevronLeftOutlined } from '@/kit/core/icons/ChevronLeftOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionLeftChevron = createLDIcon(ChevronLeftOutlined);
