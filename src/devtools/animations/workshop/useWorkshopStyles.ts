import { makeStyles } from '@/kit/core/theme/makeStyles';

export const useWorkshopStyles = makeStyles(({ palette, shape }) => ({
  area: { minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  row: { minHeight: 200, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  box: {
    width: 100,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadius,
    borderColor: palette.common.paintbrushRed,
    backgroundColor: palette.primary.main,
  },
  figure: { width: 80, height: 80 },
}));
