import { Path } from '../svg/elements';

export const GemSparkles = ({ color }: { color: string }) => (
  <Path
    d="M21 1.5Q21.3 3.7 23 4Q21.3 4.3 21 6.5Q20.7 4.3 19 4Q20.7 3.7 21 1.5ZM3.5 15.5Q3.8 17.7 5.5 18Q3.8 18.3 3.5 20.5Q3.2 18.3 1.5 18Q3.2 17.7 3.5 15.5ZM7 19.5Q7.2 20.8 8.2 21Q7.2 21.2 7 22.5Q6.8 21.2 5.8 21Q6.8 20.8 7 19.5Z"
    fill={color}
  />
);
