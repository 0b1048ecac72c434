import { EditOutlined } from '@/kit/core/icons/EditOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionEditPencil = createLDIcon(EditOutlined);
