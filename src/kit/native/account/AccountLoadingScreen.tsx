import { LDActivityIndicator } from '../LDActivityIndicator';
import { LDCenter } from '../LDCenter';

/** Stands in place of an account or a profile that loads. */
export const AccountLoadingScreen = () => (
  <LDCenter>
    <LDActivityIndicator size="large" />
  </LDCenter>
);
