import { G, Path, Rect } from '../svg/elements';

/** Plain tiles where others see ads. */
export const TilesWithSparkles = ({ color }: { color: string }) => (
  <G>
    {[2, 27.11].map((y) =>
      [0, 24.73].map((x) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={21.63} height={22.02} rx={3.09} fill="#D6D6D6" />
      )),
    )}
    <Path
      d="M42.5 0Q43.6 6.4 48 7.5Q43.6 8.6 42.5 15Q41.4 8.6 37 7.5Q41.4 6.4 42.5 0ZM5.9 38Q6.6 42.1 9.4 42.9Q6.6 43.6 5.9 47.7Q5.1 43.6 2.3 42.9Q5.1 42.1 5.9 38Z"
      fill={color}
    />
  </G>
);
