import { useRef, useState } from 'react';
import { FilterBarPill } from '@/domain/filters/bar/FilterBarPill';
import type { FilterGroup } from '@/domain/filters/bar/filterGroup';
import { SingleFilterModal, type SingleFilterModalHandle } from '@/domain/filters/bar/SingleFilterModal';
import { FilterProvider, useSelection } from '@/domain/filters/FilterProvider';
import type { ListFilter } from '@/domain/filters/filter';
import { appliedSelection, choiceIn } from '@/domain/filters/selection';
import { CoreRoute } from '@/navigation/routes/core';
import { MyPostsRoute } from '@/navigation/routes/selling';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { usePostManagementEnablement } from './usePostManagementEnablement';

/** Navigation pill from one kind of posts to another. */
export function PostManagementNavigationPill({ testId }: { testId?: string }) {
  const { managementEnabled, availableVerticals } = usePostManagementEnablement();
  if (!managementEnabled) return null;
  return (
    <FilterProvider filters={[availableVerticals]}>
      <VerticalPill verticals={availableVerticals} testId={testId} />
    </FilterProvider>
  );
}

function VerticalPill({ verticals, testId }: { verticals: ListFilter; testId?: string }) {
  const navigation = useStackNavigation();
  const [, store] = useSelection();
  const sheet = useRef<SingleFilterModalHandle>(null);
  const [openGroup, setOpenGroup] = useState<FilterGroup>();
  const target = useRef<string>(undefined);

  function leave() {
    setOpenGroup(undefined);
    const screen = target.current;
    target.current = undefined;
    if (!screen) return;
    // Selected kind of posts: this screen stays mounted, so it goes on to name its own.
    store.setSelection(appliedSelection([verticals]));
    navigation.navigate(CoreRoute.RootBottomTab, {
      screen: MyPostsRoute.MyPostsTabNavigator,
      params: { screen },
    });
  }

  return (
    <>
      <FilterBarPill filterGroup={[verticals]} onClick={setOpenGroup} testId={testId} />
      <SingleFilterModal
        ref={sheet}
        selectedFilterGroup={openGroup}
        onApply={() => {
          target.current = choiceIn(store.getSelection(), verticals)[0]?.value;
          sheet.current?.close();
        }}
        onClose={leave}
      />
    </>
  );
}
