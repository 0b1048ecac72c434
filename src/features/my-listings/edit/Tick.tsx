import { LDCheckBoxSelected } from '@/kit/native/icons/LDCheckBoxSelected';
import { LDCheckBoxUnselected } from '@/kit/native/icons/LDCheckBoxUnselected';
import { LDSVG } from '@/kit/native/LDSVG';

/** Shows whether a listing is chosen, or all of them are. */
export const Tick = ({ isSelected }: { isSelected: boolean }) => (
  <LDSVG
    localSVG={isSelected ? LDCheckBoxSelected : LDCheckBoxUnselected}
    tint={isSelected ? 'link' : 'secondary'}
  />
);
