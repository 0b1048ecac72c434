import { Path } from '../svg/elements';

/** A wheel with a notch, in a box of 80. */
export const GyrantLogo = ({ color }: { color: string }) => (
  <Path
    fill={color}
    fillRule="evenodd"
    d="M74.6 20A40 40 0 1 0 74.6 60L63 40ZM59.9 28.5A23 23 0 1 0 59.9 51.5L48 40Z"
  />
);
