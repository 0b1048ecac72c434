import { Camera } from '@/kit/core/icons/Camera';
import { createLDIcon } from './icons/createLDIcon';
import { LDButton, type LDButtonType } from './LDButton';
import { LDFlex } from './LDFlex';

const buttonTypes: LDButtonType[] = [
  'primary',
  'secondary',
  'tertiary',
  'flat',
  'disabled',
  'buynow',
  'premiumPrimary',
  'premiumSecondary',
];
const camera = createLDIcon(Camera);
const long = 'A title that is too long for one line of a phone';

export const preview = {
  title: 'LDButton',
  Component: () => (
    <>
      {buttonTypes.map((buttonType) => (
        <LDButton key={buttonType} title={buttonType} buttonType={buttonType} icon={camera} />
      ))}
      <LDButton title={long} />
      <LDButton title="Save" disabled />
      <LDFlex axisDistribution="space-between">
        {buttonTypes.slice(0, 3).map((buttonType) => (
          <LDButton key={buttonType} title={buttonType} buttonType={buttonType} buttonSize="small" />
        ))}
        <LDButton title="Save" buttonSize="small" loading />
      </LDFlex>
    </>
  ),
};
