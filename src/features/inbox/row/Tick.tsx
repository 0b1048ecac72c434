import { LDCheckBoxSelected } from '@/kit/native/icons/LDCheckBoxSelected';
import { LDCheckBoxUnselected } from '@/kit/native/icons/LDCheckBoxUnselected';
import { LDSVG } from '@/kit/native/LDSVG';

/** Shows whether a row is chosen, or all of them are. */
export const Tick = ({ isSelected }: { isSelected: boolean }) =>
  isSelected ? (
    <LDSVG localSVG={LDCheckBoxSelected} tint="link" />
  ) : (
    <LDSVG localSVG={LDCheckBoxUnselected} tint="secondary" />
  );
