import { Ellipsis } from '@/kit/core/icons/Ellipsis';
import { createLDIcon } from './createLDIcon';

export const LDActionEllipsisFill = createLDIcon(Ellipsis);
