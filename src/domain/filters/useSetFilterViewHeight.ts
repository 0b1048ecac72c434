import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAVIGATION_BAR_HEIGHT } from '@/kit/native/navigationBarHeight';
import { useFilterView } from './FilterViewProvider';
import { type Filter, FilterType } from './filter';

const SUB_TITLE = 48;
const BUTTONS = 76;
const OPTION = 56;
const OPTION_SUB_LABEL = 16;
const NUMERIC_RANGE = 96;
const SLIDER = 104;

/** Input height of a filter; nothing for those that scroll. */
function getInputHeight(filter: Filter) {
  switch (filter.type) {
    case FilterType.FilterList:
      return (
        OPTION * filter.options.length +
        OPTION_SUB_LABEL * filter.options.filter(({ subLabel }) => subLabel).length
      );
    case FilterType.FilterNumericRange:
      return NUMERIC_RANGE;
    case FilterType.FilterSlider:
      return SLIDER;
    case FilterType.FilterDate:
      return undefined;
  }
}

/** Makes the filter sheet as high as a single filter needs it. */
export function useSetFilterViewHeight() {
  const { bottom } = useSafeAreaInsets();
  const { setViewHeight } = useFilterView();
  return {
    setFilterViewHeight: (filterId: string, filters: readonly Filter[]) => {
      const filter = filters.find(({ id }) => id === filterId);
      const inputHeight = filter && getInputHeight(filter);
      const surroundings = bottom + (filter?.subTitle ? SUB_TITLE : 0) + NAVIGATION_BAR_HEIGHT + BUTTONS;
      setViewHeight(inputHeight === undefined ? 'fullHeight' : surroundings + inputHeight);
    },
  };
}
