import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useGetVehicleFeaturesQuery } from '@/graphql/generated/autos';
import { Spinner } from '@/kit/core/Spinner';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { WhenLoaded } from '@/kit/core/WhenLoaded';
import { LDEmptyState } from '@/kit/native/LDEmptyState';
import { HardCodedMetaDataAnalyticsNames } from '../details/analyticsNames';
import { DetailsChoices } from '../details/DetailsChoices';
import { ListingDetailsEntryPoint } from '../details/ListingDetailsEntryPoint';
import { PostFlowModalDoneButton } from '../details/PostFlowModalDoneButton';
import { useVehicleDetails } from './useVehicleDetails';
import { DetailsSection } from './VehicleStylesRow';
import { featureCountMessage, vehicleMessages as messages } from './vehicle.messages';

export function VehicleFeaturesRow({ variantId }: { variantId: string }) {
  const { formatMessage } = useIntl();
  const { hide } = useBottomSheetModal();
  const { vehicle, updateVehicle } = useVehicleDetails();
  const count = vehicle.features?.length ?? 0;
  return (
    <ListingDetailsEntryPoint
      title={formatMessage(messages.features)}
      analyticsName={HardCodedMetaDataAnalyticsNames.Options}
      value={count ? formatMessage(featureCountMessage, { count }) : undefined}
      sheet={{
        name: 'VehicleFeaturesModalContent',
        height: '91%',
        testID: 'post-flow.2.vehicle-features',
        content: () => <VehicleFeaturesModal variantId={variantId} onClose={hide} />,
        onClear: () => updateVehicle({ features: [] }),
      }}
      testID="vehicle-features"
    />
  );
}

function VehicleFeaturesModal({ variantId, onClose }: { variantId: string; onClose: () => void }) {
  const { formatMessage } = useIntl();
  const { vehicle, updateVehicle } = useVehicleDetails();
  const { data, error, refetch } = useGetVehicleFeaturesQuery({ variables: { id: variantId } });
  const categories = data?.vehicleFeatures?.optionCategories ?? [];
  const chosen = vehicle.features ?? [];

  // Features that are usual for the vehicle are chosen until the seller has made a choice.
  const usual = categories.flatMap(({ options }) => (options ?? []).filter(({ selected }) => selected));
  const begin = useEffectEvent(() => {
    if (!vehicle.features) updateVehicle({ features: usual.map(({ key }) => key) });
  });
  const isLoaded = categories.length > 0;
  useEffect(() => {
    if (isLoaded) begin();
  }, [isLoaded]);

  return (
    <WhenLoaded
      data={data && categories}
      error={error}
      onRetry={() => refetch().catch(() => undefined)}
      loadingState={<Spinner cx={{ padding: 32 }} />}
    >
      {() =>
        isLoaded ? (
          <>
            {categories.map(({ label, options }) => (
              <DetailsSection key={label} title={label}>
                <DetailsChoices
                  multiple
                  choices={(options ?? []).map((option) => ({ id: option.key, text: option.label ?? '' }))}
                  chosen={chosen}
                  analyticsName={HardCodedMetaDataAnalyticsNames.Options}
                  onPress={({ id }, isChosen) => {
                    const others = chosen.filter((key) => key !== id);
                    updateVehicle({ features: isChosen ? [...others, id] : others });
                  }}
                  testID="post-flow.2.vehicle-features"
                />
              </DetailsSection>
            ))}
            <PostFlowModalDoneButton onClick={onClose} />
          </>
        ) : (
          <LDEmptyState subtitle={formatMessage(messages.noFeatures)} />
        )
      }
    </WhenLoaded>
  );
}
