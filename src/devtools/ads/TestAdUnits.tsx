import { Input } from '@/kit/core/form/Input';
import {
  selectAdsDevSettings,
  setTestAdUnits,
  type TestAdUnits as Units,
} from '@/state/slices/adsDevSettings';
import { useAppDispatch, useAppSelector } from '@/state/store';

const fields: readonly { name: keyof Units; label: string }[] = [
  { name: 'errorAdUnit', label: 'For every ad' },
  { name: 'bannerAdUnitOverride', label: 'For banners' },
  { name: 'mrecAdUnitOverride', label: 'For medium rectangles' },
  { name: 'interstitialAdUnitOverride', label: 'For ads over the whole screen' },
  { name: 'customNativeFormatIds', label: 'More forms of direct-sold ads, with commas' },
];

/** Ad units in place of those that the backend names. An empty field leaves them alone. */
export function TestAdUnits() {
  const dispatch = useAppDispatch();
  const { adsTestPayload } = useAppSelector(selectAdsDevSettings);
  return fields.map(({ name, label }) => (
    <Input
      key={name}
      aria-label={label}
      placeholder={label}
      value={adsTestPayload[name] ?? ''}
      autoCapitalize="none"
      autoCorrect={false}
      onChange={({ target }) => dispatch(setTestAdUnits({ [name]: target.value || undefined }))}
    />
  ));
}
