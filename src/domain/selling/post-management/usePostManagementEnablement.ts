import { useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useMyListingsUI } from '@/config/experiments/features';
import { useExperiment } from '@/config/experiments/useExperiment';
import { FilterType, type ListFilter } from '@/domain/filters/filter';
import { useLocalEventManagementEnabled } from '@/domain/local-events/useLocalEventGates';
import { useLocalEventsV2Experiment } from '@/domain/local-events/useLocalEventsV2Experiment';
import { MyEventsRoute, MyListingsRoute } from '@/navigation/routes/selling';
import { ServicesRoute } from '@/navigation/routes/services';
import { useHasScreen } from '@/navigation/useHasScreen';
import { postManagementMessages as messages } from './postManagement.messages';

/** Post management: the kinds of posts that have it, and whether there is a choice. */
export function usePostManagementEnablement() {
  const { formatMessage } = useIntl();
  const { name } = useRoute();
  const { isNewListingsUIEnabled } = useMyListingsUI();
  const areServicesOn = useExperiment('gext-services-direct-post').get('isMyServicesEnabled');
  const hasServices = useHasScreen(ServicesRoute.MyServices) && areServicesOn;
  const { isLocalEventsV2Enabled } = useLocalEventsV2Experiment();
  const { localEventManagementEnabled } = useLocalEventManagementEnabled();
  const hasEvents =
    useHasScreen(MyEventsRoute.MyEvents) && isLocalEventsV2Enabled && localEventManagementEnabled;

  const verticals = [
    { value: MyListingsRoute.MyListings, message: messages.forSale, isOffered: true },
    { value: MyEventsRoute.MyEvents, message: messages.events, isOffered: hasEvents },
    { value: ServicesRoute.MyServices, message: messages.services, isOffered: hasServices },
  ];
  const options = verticals
    .filter(({ value, isOffered }) => isOffered || value === name)
    .map(({ value, message }) => ({
      value,
      label: formatMessage(message),
      selected: value === name,
      defaultSelected: value === MyListingsRoute.MyListings,
    }));
  const availableVerticals: ListFilter = {
    type: FilterType.FilterList,
    id: 'vertical-filter',
    title: formatMessage(messages.listingType),
    options,
    shortcut: { label: options.find(({ selected }) => selected)?.label ?? '', rank: 0 },
  };
  return {
    managementEnabled:
      name !== MyListingsRoute.MyListings || (isNewListingsUIEnabled && (hasEvents || hasServices)),
    availableVerticals,
  };
}
