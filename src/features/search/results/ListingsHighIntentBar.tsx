import { useCategoryTaxonomy } from '@/domain/categories/useCategoryTaxonomy';
import { HighIntentBar, type HighIntentBarProps } from '@/domain/search/HighIntentBar';
import { ItemFeedActionPath } from '@/navigation/routes/search';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';

const MOST = 6;

/** The first categories of the marketplace, as shortcuts to what is for sale in them. */
export function ListingsHighIntentBar(props: Omit<HighIntentBarProps, 'items' | 'loading'>) {
  const { categoryTaxonomy, loading } = useCategoryTaxonomy();
  const items = (categoryTaxonomy?.children ?? []).slice(0, MOST).map(({ id, label }) => ({
    id,
    label: label ?? '',
    actionPath: LDUrlUtilities.appendQueryParams(ItemFeedActionPath.ItemsSearchFeed, { cid: id }),
  }));
  return <HighIntentBar {...props} items={items} loading={loading} />;
}
