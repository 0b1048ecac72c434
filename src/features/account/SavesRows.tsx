import { useIntl } from 'react-intl';
import { AccountScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { ListItem, ListItemText } from '@/kit/core/list/ListItem';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FavoritesRoute } from '@/navigation/routes/search';
import { accountMessages as messages } from './account.messages';

const rows = [
  { label: messages.savedItems, element: AccountScreenElement.SavedItems, route: FavoritesRoute.Favorites },
  {
    label: messages.searchAlerts,
    element: AccountScreenElement.SavedSearched,
    route: FavoritesRoute.SavedSearches,
  },
];

/** What the user has kept to find it again. */
export function SavesRows() {
  const { formatMessage } = useIntl();
  return rows.map(({ label, element, route }) => (
    <ListItem
      key={element}
      divider
      onClick={() => {
        LDAccountAnalyticsController.trackMyAccountUIEventClick(element);
        LDNavigation.navigateToRoute(route, {});
      }}
    >
      <ListItemText primary={formatMessage(label)} />
      <ChevronRightOutlined color="secondary" />
    </ListItem>
  ));
}
