import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { createLDIcon } from './createLDIcon';

export const LDSearch = createLDIcon(SearchOutlined);
