import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { readRouteParams } from '@/navigation/readRouteParams';
import { MyListingsFilters as Name } from './filterNames';
import { useMyListingsData } from './MyListingsDataContext';

/** Narrows the list as whoever opened the screen has asked, once. */
export function useMyListingsFilterDeepLinking(params: object | undefined) {
  const navigation = useNavigation();
  const { setQueryFilter, onApply } = useMyListingsData();
  const {
    [Name.Query]: query,
    [Name.Status]: status,
    [Name.PostDate]: postDate,
    ...others
  }: Partial<Record<string, string>> = readRouteParams(params);

  const apply = useEffectEvent(() => {
    if (!query && !status && !postDate) return;
    setQueryFilter(query ?? '');
    onApply({ [Name.Status]: status, [Name.PostDate]: postDate });
    // Filters leave the parameters, or the next visit would narrow the list again.
    navigation.replaceParams(others);
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) apply();
  }, [isFocused, query, status, postDate]);
}
