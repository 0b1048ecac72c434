import { LDCheckBoxSelected } from '../icons/LDCheckBoxSelected';
import { LDCheckBoxUnselected } from '../icons/LDCheckBoxUnselected';
import { LDSVG } from '../LDSVG';

/** Shows whether a row is chosen, or all of them are. */
export const Tick = ({ isSelected, testId }: { isSelected: boolean; testId?: string }) => (
  <LDSVG
    localSVG={isSelected ? LDCheckBoxSelected : LDCheckBoxUnselected}
    tint={isSelected ? 'link' : 'secondary'}
    baseTestID={testId}
  />
);
