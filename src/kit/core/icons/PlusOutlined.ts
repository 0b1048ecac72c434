import { createSvgIcon } from './createSvgIcon';

export const PlusOutlined = createSvgIcon('M19,13H13V19H11V13H5V11H11V5H13V11H19V13Z', 'PlusOutlined');
