import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionClose = createLDIcon(CloseOutlined);
