import { createSvgIcon } from './createSvgIcon';

export const Dropdown = createSvgIcon('M7,10L12,15L17,10H7Z', 'Dropdown');
