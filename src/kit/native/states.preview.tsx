import { LDSearch } from './icons/LDSearch';
import { LDCommonErrorState } from './LDCommonErrorState';
import { LDEmptyState } from './LDEmptyState';

const tryAgain = () => undefined;

export const preview = {
  title: 'Library states',
  Component: () => (
    <>
      <LDEmptyState
        icon={LDSearch}
        iconSize={{ width: 48, height: 48 }}
        title="No results"
        subtitle="Try another word, or look farther away."
        buttonTitle="Change the distance"
        buttonHandler={tryAgain}
      />
      <LDCommonErrorState buttonHandler={tryAgain} />
    </>
  ),
};
