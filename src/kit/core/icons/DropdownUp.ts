import { createSvgIcon } from './createSvgIcon';

export const DropdownUp = createSvgIcon('M7,15L12,10L17,15H7Z', 'DropdownUp');
