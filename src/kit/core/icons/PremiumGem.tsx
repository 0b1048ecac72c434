import { G, Path } from '../svg/elements';
import { createSvgIcon } from './createSvgIcon';

/** A cut stone that lies tilted, each facet in its own light, with sparkles round it. */
export const PremiumGem = createSvgIcon(
  <G>
    <G transform="rotate(-18 12 12)">
      <Path d="M7.5 5.5H16.5L20 10H4Z" fill="#72AFF9" />
      <Path d="M9 10L12 5.5L15 10Z" fill="#9BC6FB" />
      <Path d="M4 10H9L12 19.5Z" fill="#4A98F8" />
      <Path d="M9 10H15L12 19.5Z" fill="#72AFF9" />
      <Path d="M15 10H20L12 19.5Z" fill="#317EDE" />
    </G>
    <Path
      d="M21 1.5Q21.3 3.7 23 4Q21.3 4.3 21 6.5Q20.7 4.3 19 4Q20.7 3.7 21 1.5ZM3.5 15.5Q3.8 17.7 5.5 18Q3.8 18.3 3.5 20.5Q3.2 18.3 1.5 18Q3.2 17.7 3.5 15.5ZM7 19.5Q7.2 20.8 8.2 21Q7.2 21.2 7 22.5Q6.8 21.2 5.8 21Q6.8 20.8 7 19.5Z"
      fill="#72AFF9"
    />
  </G>,
  'PremiumGem',
);
