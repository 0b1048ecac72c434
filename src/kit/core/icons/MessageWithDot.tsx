import { Circle, G, Path } from '../svg/elements';

/** A message that stands out among the others of an inbox. */
export const MessageWithDot = ({ color }: { color: string }) => (
  <G>
    <Path
      d="M5.1 3.2H41.9a4.6 4.6 0 0 1 4.6 4.6V27.6a4.6 4.6 0 0 1-4.6 4.6H7.8L.5 39.5V7.8a4.6 4.6 0 0 1 4.6-4.6Z"
      fill="#CECECE"
    />
    <Path d="M9.63 15.12H36.25M9.63 24.69H36.25" stroke="#FFF" strokeWidth={4.78} strokeLinecap="round" />
    <Circle cx={45} cy={5.5} r={5.5} fill={color} />
  </G>
);
