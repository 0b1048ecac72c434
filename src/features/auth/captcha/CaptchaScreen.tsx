import type { RequestScreens } from '@/data/links/openRequestScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { Captcha } from './Captcha';

type CaptchaParams = RequestScreens['Captcha'];

/** After a reload the request that waited for the captcha is gone, and the screen with it. */
export function CaptchaScreen() {
  const params = useRequiredRouteParams<CaptchaParams>('onSuccess', 'onFailure');
  return params ? <Captcha {...params} /> : null;
}
