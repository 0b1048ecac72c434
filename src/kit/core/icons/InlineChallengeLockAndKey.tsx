import { Scene } from './art';
import { createSvgIcon } from './createSvgIcon';

export const InlineChallengeLockAndKey = createSvgIcon(
  <Scene
    glyph="M18 1C15.24 1 13 3.24 13 6V8H4C2.9 8 2 8.89 2 10V20C2 21.11 2.9 22 4 22H16C17.11 22 18 21.11 18 20V10C18 8.9 17.11 8 16 8H15V6C15 4.34 16.34 3 18 3C19.66 3 21 4.34 21 6V8H23V6C23 3.24 20.76 1 18 1M10 13C11.1 13 12 13.89 12 15C12 16.11 11.11 17 10 17C8.9 17 8 16.11 8 15C8 13.9 8.9 13 10 13Z"
    color="rorazodOrura"
  />,
  'InlineChallengeLockAndKey',
);
