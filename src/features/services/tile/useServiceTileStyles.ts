import { makeStyles } from '@/kit/core/theme/makeStyles';

export const SERVICE_AVATAR_SIZE = 48;

/** Shared with the shapes that stand there while a feed loads. */
export const useServiceTileStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { paddingHorizontal: spacing(2) },
  container: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(2), paddingVertical: spacing(2) },
  fieldsContainer: { flex: 1, gap: spacing(0.5) },
  reviewContainer: {
    marginTop: spacing(0.5),
    padding: spacing(1),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.quartz,
  },
}));
