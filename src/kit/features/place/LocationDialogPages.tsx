import { useState } from 'react';
import {
  type DeliveryOption,
  type LocationChoice,
  LocationDialogSettingsPage,
  type LocationOption,
} from './LocationDialogSettingsPage';
import { LocationDialogZipCodePage, type LocationDialogZipCodePageProps } from './LocationDialogZipCodePage';
import { LocationErrorPage } from './LocationErrorPage';

export type Page = 'location' | 'settings' | 'error';

export interface LocationDialogPagesProps
  extends Omit<LocationDialogZipCodePageProps, 'onBack' | 'onDone' | 'onNotFound'> {
  page: Page;
  setPage: (page: Page) => void;
  /** Delivery methods to choose from; without any, the dialog doesn't ask. */
  deliveryMethods: readonly DeliveryOption[];
  distances: readonly LocationOption[];
  /** Called with each choice at once, whether it is confirmed or not. */
  onSetDeliveryMethod?: (option: DeliveryOption) => void;
  onSetDistance?: (option: LocationOption) => void;
  onSubmit: (choice: LocationChoice) => void;
}

/** Pages of the location dialog. Choices are kept while people go to the ZIP code page and back. */
export function LocationDialogPages({
  page,
  setPage,
  deliveryMethods,
  distances,
  onSetDeliveryMethod,
  onSetDistance,
  onSubmit,
  ...place
}: LocationDialogPagesProps) {
  const { city, state, zipCode, onClose, testId } = place;
  const [deliveryMethod, setDeliveryMethod] = useChoice(deliveryMethods);
  const [distance, setDistance] = useChoice(distances);
  const showSettings = () => setPage('settings');

  if (page === 'error') return <LocationErrorPage onClose={onClose} testId={testId} />;
  if (page === 'location') {
    return (
      <LocationDialogZipCodePage
        {...place}
        onBack={city ? showSettings : undefined}
        onDone={showSettings}
        onNotFound={() => setPage('error')}
      />
    );
  }
  return (
    <LocationDialogSettingsPage
      place={{ city, state, zipCode }}
      onChangePlace={() => setPage('location')}
      deliveryMethods={deliveryMethods}
      distances={distances}
      choice={{ deliveryMethod, distance }}
      onChooseDeliveryMethod={(option) => {
        setDeliveryMethod(option);
        onSetDeliveryMethod?.(option);
      }}
      onChooseDistance={(option) => {
        setDistance(option);
        onSetDistance?.(option);
      }}
      onSubmit={() => {
        onSubmit({ deliveryMethod, distance });
        onClose();
      }}
      onClose={onClose}
      testId={testId}
    />
  );
}

/** Choice held by the dialog: starts with the owner's, and follows it when that changes. */
function useChoice<Option extends LocationOption>(options: readonly Option[]) {
  const selected = options.find((option) => option.selected);
  const [choice, setChoice] = useState(selected);
  const [lastSelected, setLastSelected] = useState(selected?.value);
  if (selected && selected.value !== lastSelected) {
    setLastSelected(selected.value);
    setChoice(selected);
  }
  return [choice, setChoice] as const;
}
