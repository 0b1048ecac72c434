import { Button, type ButtonProps } from '../Button';
import { BAR_TEXT_GROWTH } from './barTextGrowth';

/** A word to press at the end of a header, such as "Cancel". It ends where the content below does. */
export const ActionText = ({ cx, ...props }: Omit<ButtonProps, 'variant' | 'size' | 'labelProps'>) => (
  <Button
    {...props}
    variant="flat"
    labelProps={{ maxFontSizeMultiplier: BAR_TEXT_GROWTH }}
    cx={[{ paddingRight: 0 }, cx]}
  />
);
