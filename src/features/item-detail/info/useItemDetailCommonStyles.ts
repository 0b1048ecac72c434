import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Lines up the sections of a detail page. */
export const useItemDetailCommonStyles = makeStyles(({ spacing }) => ({
  container: { marginHorizontal: spacing(2) },
  divider: { marginVertical: spacing(2) },
}));
