import { createSvgIcon } from './createSvgIcon';

export const Pinned = createSvgIcon('M16,12V4H17V2H7V4H8V12L6,14V16H11.2V22H12.8V16H18V14L16,12Z', 'Pinned');
