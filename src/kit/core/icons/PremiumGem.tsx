import { G } from '../svg/elements';
import { createSvgIcon } from './createSvgIcon';
import { GemSparkles } from './GemSparkles';
import { TiltedGem } from './TiltedGem';

const blue = '#72AFF9';
const deep = ['#317EDE', blue] as const;

export const PremiumGem = createSvgIcon(
  <G>
    <TiltedGem shades={[blue, blue, deep, deep, [blue, '#9BC6FB'], '#4A98F8', deep]} />
    <GemSparkles color={blue} />
  </G>,
  'PremiumGem',
);
