import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';

interface ListingExpandedHoursProps {
  /** Opening hours by day, as ready texts; of several only the first is shown. */
  hours: readonly { day: string; hours: readonly string[] }[];
}

/** The opening hours of a whole week. */
export const ListingExpandedHours = ({ hours: days }: ListingExpandedHoursProps) => (
  <LDStack direction="column" grow={1}>
    {days.map(({ day, hours }) => (
      <LDStack key={day} direction="row" childSeparationStep={6}>
        <LDStack direction="column" grow={1} basis={0}>
          <LDText textType="secondaryBody2">{day}</LDText>
        </LDStack>
        <LDStack direction="column" grow={1} basis={0}>
          <LDText textType="secondaryBody2">{hours[0]}</LDText>
        </LDStack>
      </LDStack>
    ))}
  </LDStack>
);
