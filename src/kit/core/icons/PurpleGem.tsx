import { G } from '../svg/elements';
import { createSvgIcon } from './createSvgIcon';
import { GemSparkles } from './GemSparkles';
import { PurpleFacets } from './PurpleFacets';

export const PurpleGem = createSvgIcon(
  <G>
    <GemSparkles color="#A59EF0" />
    <PurpleFacets />
  </G>,
  'PurpleGem',
);
