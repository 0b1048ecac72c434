import { createSvgIcon } from './createSvgIcon';

export const DeleteCircle = createSvgIcon(
  'M12,2A10,10 0 0,1 22,12A10,10 0 0,1 12,22A10,10 0 0,1 2,12A10,10 0 0,1 12,2M7,7V8.5H17V7H14.5L13.5,6H10.5L9.5,7H7M8,10V17A1,1 0 0,0 9,18H15A1,1 0 0,0 16,17V10H8Z',
  'DeleteCircle',
);
