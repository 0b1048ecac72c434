import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import {
  NimbusVideoAdsOverrideState,
  selectOverrideNimbusVideoAds,
  setOverrideNimbusVideoAds,
} from '@/state/slices/adsDevSettings';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { AdsDevSettingsRow } from './AdsDevSettingsRow';

const { control, disabled, forceVideoAds } = NimbusVideoAdsOverrideState;

const choices = [
  { value: control, label: 'As everybody sees them' },
  { value: forceVideoAds, label: 'Force video ads' },
  { value: disabled, label: 'No video ads' },
];

/** Where videos may play. */
export function AdsDevSettingsRadioGroup() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(selectOverrideNimbusVideoAds) ?? control;
  return (
    <RadioGroup
      name="videoAds"
      aria-label="Video ads"
      value={chosen}
      onChange={(_, value) => {
        const choice = choices.find((candidate) => candidate.value === value);
        dispatch(setOverrideNimbusVideoAds(choice?.value));
      }}
    >
      {choices.map(({ value, label }) => (
        <AdsDevSettingsRow key={value} label={label} action={<Radio aria-label={label} value={value} />} />
      ))}
    </RadioGroup>
  );
}
