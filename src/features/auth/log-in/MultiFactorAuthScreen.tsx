import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { MultiFactorAuth, type MultiFactorAuthParams } from './MultiFactorAuth';

/** The second step of accounts that haven't changed since older versions. After a reload the password is gone. */
export function MultiFactorAuthScreen() {
  const params = useRequiredRouteParams<MultiFactorAuthParams>('sendCode', 'logIn');
  return params ? <MultiFactorAuth {...params} /> : null;
}
