import { useState } from 'react';
import {
  type GetPossibleUserInterestsQuery,
  useSelectUserInterestsMutation,
} from '@/graphql/generated/interests';

type Interests = NonNullable<
  NonNullable<GetPossibleUserInterestsQuery['possibleUserInterests']>['interests']
>;
export type Interest = Interests[number];

/** Interests that were chosen before, in the order of preference. */
export const getInitialInterestSelections = (interests: readonly Interest[]) =>
  interests.filter(({ isSelected }) => isSelected).sort((a, b) => (a.order ?? 0) - (b.order ?? 0));

interface InterestSelectionOptions {
  interests: readonly Interest[];
  minimumNumberOfSelections?: number;
}

/** The interests that somebody chooses. Until they press one, it is what the server knows. */
export function useInterestSelection({ interests, minimumNumberOfSelections = 1 }: InterestSelectionOptions) {
  const [chosenIds, setChosenIds] = useState<readonly string[]>();
  const [selectUserInterests] = useSelectUserInterestsMutation();
  const ids = chosenIds ?? getInitialInterestSelections(interests).map(({ id }) => id);
  const chosen = ids.flatMap((id) => interests.find((interest) => interest.id === id) ?? []);

  return {
    selectedInterestsMap: new Map(chosen.map((interest) => [interest.id, interest])),
    hasValidSelections: chosen.length >= minimumNumberOfSelections,
    toggleInterest: ({ id }: Interest) =>
      setChosenIds(ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]),
    /** Rejects when the server still has the earlier choice. */
    submitSelections: () =>
      selectUserInterests({ variables: { input: { selections: chosen.map(({ id }) => ({ id })) } } }),
  };
}
