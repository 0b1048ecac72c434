import { IconButton, type IconButtonProps } from '../IconButton';

export type ActionIconProps = IconButtonProps & { align?: 'left' | 'center' | 'right' };

/** Lines up the icon, not its larger touch area, with the side gutter. */
export const actionIconOverhang = {
  left: { marginLeft: -12 },
  center: undefined,
  right: { marginRight: -12 },
};

/** An icon to press at the side of a header. */
export const ActionIcon = ({ align = 'center', cx, ...props }: ActionIconProps) => (
  <IconButton {...props} cx={[actionIconOverhang[align], cx]} />
);
