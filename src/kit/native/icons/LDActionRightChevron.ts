import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionRightChevron = createLDIcon(ChevronRightOutlined);
