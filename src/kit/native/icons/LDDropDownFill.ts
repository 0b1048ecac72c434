import { Dropdown } from '@/kit/core/icons/Dropdown';
import { createLDIcon } from './createLDIcon';

export const LDDropDownFill = createLDIcon(Dropdown);
