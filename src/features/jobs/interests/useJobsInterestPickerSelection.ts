import { useState } from 'react';
import type { JobInterest } from '@/config/experiments/experiments';
import { useJobsInterestPickerExperiment } from '@/config/experiments/jobs';
import { useSelectUserJobInterestsMutation } from '@/graphql/generated/jobs';

/** The chosen kinds of work, in the order in which they were chosen. */
export function useJobsInterestPickerSelection() {
  const { maximumNumberOfSelections } = useJobsInterestPickerExperiment();
  const [selectedInterests, setSelectedInterests] = useState<readonly JobInterest[]>([]);
  const [select, { loading }] = useSelectUserJobInterestsMutation();

  return {
    selectedInterests,
    maximumNumberOfSelections,
    loading,
    hasReachedLimit: selectedInterests.length >= maximumNumberOfSelections,
    isSelected: ({ value }: JobInterest) => selectedInterests.some((one) => one.value === value),
    toggleInterest: (interest: JobInterest) =>
      setSelectedInterests((chosen) => {
        const others = chosen.filter(({ value }) => value !== interest.value);
        if (others.length < chosen.length) return others;
        return chosen.length >= maximumNumberOfSelections ? chosen : [...chosen, interest];
      }),
    submitSelections: (skip = false) =>
      select({
        variables: { input: { selections: skip ? [] : selectedInterests.map(({ value }) => value) } },
      }),
  };
}
