import { makeStyles } from '@/kit/core/theme/makeStyles';

/** The box in which something can be moved about. */
export const usePlaygroundStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: spacing(2),
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.limestone,
  },
}));
