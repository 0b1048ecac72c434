import { DeleteCircle } from '@/kit/core/icons/DeleteCircle';
import { createLDIcon } from './createLDIcon';

export const LDActionTrashCircleFill = createLDIcon(DeleteCircle);
