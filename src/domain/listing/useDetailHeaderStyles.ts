import { makeStyles } from '@/kit/core/theme/makeStyles';

/** The header that floats over the photos of an item, a home or an event. */
export const useDetailHeaderStyles = makeStyles(({ palette, spacing, shape, shadows }) => ({
  root: {
    // The header comes first for keyboards and screen readers, and yet lies on the photos.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingBottom: spacing(1),
    paddingHorizontal: spacing(2),
    pointerEvents: 'box-none',
  },
  floating: { position: 'absolute', top: 0, left: 0, right: 0 },
  background: {
    position: 'absolute',
    inset: 0,
    backgroundColor: palette.background.default,
    boxShadow: shadows[1],
    pointerEvents: 'none',
  },
  button: { width: 40, height: 40, backgroundColor: palette.background.default, boxShadow: shadows[0] },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1), pointerEvents: 'none' },
  thumbnail: { width: 40, height: 40, borderRadius: shape.borderRadiusSmall },
  text: { flexShrink: 1 },
}));
