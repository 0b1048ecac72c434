import { ShareOutlined } from '@/kit/core/icons/ShareOutlined';
import { createLDIcon } from './createLDIcon';

export const LDShareAnd = createLDIcon(ShareOutlined);
