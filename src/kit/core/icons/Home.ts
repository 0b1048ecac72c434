import { createSvgIcon } from './createSvgIcon';

export const Home = createSvgIcon('M12,3L20,9V21H15V14H9V21H4V9L12,3Z', 'Home');
