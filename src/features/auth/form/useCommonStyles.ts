import { makeStyles } from '@/kit/core/theme/makeStyles';

/** What the log-in and the sign-up form have in common. */
export const useCommonStyles = makeStyles(({ spacing }) => ({
  form: { marginTop: spacing(3) },
  authDisclaimer: { marginTop: spacing(2) },
  secondaryButton: { marginTop: spacing(1) },
}));
