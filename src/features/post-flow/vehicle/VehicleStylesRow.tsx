import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { type GetVehicleTrimsQuery, useGetVehicleTrimsQuery } from '@/graphql/generated/autos';
import { ListSubHeader } from '@/kit/core/list/ListItem';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { HardCodedMetaDataAnalyticsNames } from '../details/analyticsNames';
import { DetailsChoices } from '../details/DetailsChoices';
import { ListingDetailsEntryPoint } from '../details/ListingDetailsEntryPoint';
import { useVehicleDetails } from './useVehicleDetails';
import { vehicleMessages as messages } from './vehicle.messages';
import { getYearMakeModel } from './yearMakeModel';

type Trims = NonNullable<NonNullable<GetVehicleTrimsQuery['vehicleStyles']>['trims']>;

/** Variants aren't offered without an answer, nor the features that depend on them: a lost one shall not decide that. */
const context = { httpOptions: { maxConnectionRetries: 3 } };

/** The variants of the chosen vehicle; without any there is nothing to ask. */
export function VehicleStylesRow() {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const { hide } = useBottomSheetModal();
  const { vehicle, updateVehicle } = useVehicleDetails();
  const { trimId, trimName } = vehicle;
  const { data, error } = useGetVehicleTrimsQuery({
    variables: getYearMakeModel({ vehicleDetails: vehicle }) ?? { year: '', make: '', model: '' },
    context,
  });
  const trims = data?.vehicleStyles?.trims ?? [];

  const tell = useEffectEvent(() => showToast({ title: formatMessage(messages.trimFailed) }));
  useEffect(() => {
    if (error) tell();
  }, [error]);

  // A posted listing knows its variant by the id alone.
  const variants = trims.flatMap(({ vehicles }) => vehicles ?? []);
  const missingName = trimName ? undefined : variants.find(({ id }) => id === trimId)?.name;
  const fillName = useEffectEvent(() => updateVehicle({ trimName: missingName ?? undefined }));
  useEffect(() => {
    if (missingName) fillName();
  }, [missingName]);

  if (!trims.length) return null;
  return (
    <ListingDetailsEntryPoint
      title={formatMessage(messages.trim)}
      analyticsName={HardCodedMetaDataAnalyticsNames.Trim}
      value={trimName}
      sheet={{
        name: 'VehicleStylesModal',
        height: '91%',
        testID: 'post-flow.2.vehicle-styles',
        content: () => <VehicleStylesModal trims={trims} onClose={hide} />,
        onClear: () => updateVehicle({ trimId: undefined, trimName: undefined }),
      }}
      testID="vehicle-trim"
    />
  );
}

function VehicleStylesModal({ trims, onClose }: { trims: Trims; onClose: () => void }) {
  const { vehicle, updateVehicle } = useVehicleDetails();
  return trims.map(({ name, vehicles }) => (
    <DetailsSection key={name} title={name}>
      <DetailsChoices
        choices={(vehicles ?? []).map((variant) => ({
          id: variant.id,
          text: variant.name ?? '',
          reportedAs: { shown: variant.name ?? '', chosen: name ?? '' },
        }))}
        chosen={[vehicle.trimId ?? '']}
        analyticsName={HardCodedMetaDataAnalyticsNames.Trim}
        onPress={({ id, text }) => {
          // Features are forgotten with the variant: another one comes with others.
          const isOther = id !== vehicle.trimId;
          updateVehicle({ trimId: id, trimName: text, ...(isOther && { features: undefined }) });
          onClose();
        }}
        testID="post-flow.2.vehicle-styles"
      />
    </DetailsSection>
  ));
}

export const DetailsSection = ({ title, children }: { title: string | null; children: ReactNode }) => (
  <>
    <ListSubHeader cx={{ paddingHorizontal: 0 }}>{title}</ListSubHeader>
    {children}
  </>
);
