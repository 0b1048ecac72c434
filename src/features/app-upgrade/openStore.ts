import { OpenURL } from '@/navigation/OpenURL';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { OS } from '@/platform/device/os';

export const openStore = ({
  iosAppStoreUrl,
  androidPlayStoreUrl,
}: ParamsOf<typeof LDNavigableRoute.UpdateApp>) =>
  OpenURL.openInExternalBrowser(OS === 'ios' ? iosAppStoreUrl : androidPlayStoreUrl);
