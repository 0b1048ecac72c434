import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionOpenNewTab = createLDIcon(OpenNewTabOutlined);
