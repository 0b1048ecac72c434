import { useIntl } from 'react-intl';
import { useExperiment } from '@/config/experiments/useExperiment';
import { ServiceAction, ServiceStatus } from '@/graphql/generated/schema';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useServicesNavigation } from '@/navigation/useServicesNavigation';
import { ServicesScreenNames } from '../analytics/servicesNames';
import { useServicesAnalytics } from '../analytics/useServicesAnalytics';
import { useServicePostingNavigation } from '../posting/entry/useServicePostingNavigation';
import { PostServicePurchaseScreenVariant } from '../posting/ServicePostKeys';
import { ServiceSource } from '../ServiceSource';
import { SERVICE_AVATAR_SIZE } from '../tile/useServiceTileStyles';
import { myServicesMessages as messages } from './myServices.messages';
import { type OwnService, transformToEditableService, transformToInHouseService } from './ownService';
import { ServiceListingTileLabel } from './ServiceListingTileLabel';

const datedStates: readonly unknown[] = [ServiceStatus.Active, ServiceStatus.Expired];

interface ServiceListingTileProps {
  listing: OwnService;
  testId?: string;
}

/** One of somebody's own services, with what can be done about it. */
export function ServiceListingTile({ listing, testId = 'ServiceListingTile' }: ServiceListingTileProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { trackServicesTileClick } = useServicesAnalytics();
  const { navigateToServiceDetail } = useServicesNavigation();
  const { businessName, quote, categoryName, status, createdDate, lastRepostedDate } = listing;

  function open() {
    trackServicesTileClick({
      screenName: ServicesScreenNames.ServicesMyListingsScreen,
      serviceId: listing.id,
      serviceCategory: categoryName ?? undefined,
      rating: listing.rating?.formatted ?? undefined,
      totalReviews: listing.numReviews ?? undefined,
      price: quote?.startingCost?.toString(),
      provider: ServiceSource.InHouse,
      serviceTitle: businessName ?? undefined,
    });
    navigateToServiceDetail({ service: transformToInHouseService(listing), source: ServiceSource.InHouse });
  }

  return (
    <Box cx={styles.root} testId={testId}>
      <ButtonBase
        aria-label={businessName ?? ''}
        onClick={open}
        cx={styles.content}
        testId={`${testId}Pressable`}
      >
        <Avatar size={SERVICE_AVATAR_SIZE} variant="userSmall" src={listing.imageUrl} />
        <Box cx={styles.facts}>
          <Box cx={styles.state}>
            <ServiceListingTileLabel status={status} daysLeft={listing.daysLeft ?? 0} />
            {datedStates.includes(status?.value) && (
              <Text variant="tertiaryBody2" color="secondary">
                {lastRepostedDate
                  ? formatMessage(messages.repostedAt, { date: lastRepostedDate })
                  : formatMessage(messages.postedAt, { date: createdDate ?? '' })}
              </Text>
            )}
          </Box>
          <Text variant="primaryBody1">{businessName}</Text>
          {quote?.label ? <Text variant="secondaryBody2">{quote.label}</Text> : null}
          <Text variant="secondaryBody2" color="secondary">
            {categoryName}
          </Text>
        </Box>
      </ButtonBase>
      <Actions listing={listing} />
    </Box>
  );
}

function Actions({ listing }: { listing: OwnService }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isRepostEnabled = useExperiment('gext-services-repost').get('enabled');
  const { trackServicesEditListingClick } = useServicesAnalytics();
  const { navigateToPostServiceOverview, navigateToPostServicePurchase } = useServicePostingNavigation();

  const buttons: Record<ServiceAction, { label: string; onClick: () => void; isShown: boolean }> = {
    [ServiceAction.Edit]: {
      label: formatMessage(messages.edit),
      isShown: true,
      onClick() {
        trackServicesEditListingClick();
        navigateToPostServiceOverview({ service: transformToEditableService(listing) });
      },
    },
    [ServiceAction.Repost]: {
      label: formatMessage(messages.repost),
      isShown: isRepostEnabled,
      onClick: () =>
        navigateToPostServicePurchase({
          variant: PostServicePurchaseScreenVariant.Repost,
          service: transformToEditableService(listing),
        }),
    },
  };
  // Newer versions of the app may know more.
  const shown = (listing.actions ?? []).filter((action) => buttons[action]?.isShown);
  if (shown.length === 0) return null;
  return (
    <Box cx={styles.actions}>
      {shown.map((action) => (
        <Button
          key={action}
          variant="secondary"
          size="small"
          onClick={buttons[action].onClick}
          cx={styles.action}
        >
          {buttons[action].label}
        </Button>
      ))}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), padding: spacing(2) },
  content: { flexDirection: 'row', gap: spacing(2) },
  facts: { flex: 1, gap: spacing(0.5) },
  state: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  actions: { flexDirection: 'row', gap: spacing(2) },
  action: { flex: 1 },
}));
