import { AnalyticsPostFlowStep } from '@/analytics/post-flow/AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { LDPostFlowAnalyticsStep4 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep4';
import { PostFlowStepFourElement as Element } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { LocationPickerType } from '@/domain/location/picker/LocationPickerType';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useOfferProfileLocation } from './useOfferProfileLocation';
import { useShippabilityModel } from './useShippabilityModel';

const { Button, Dialogue, TextField } = AnalyticsElementType;
const { trackLocationClickEvent: logClick, trackLocationShowEvent: logShow } = LDPostFlowAnalyticsStep4;

const pickerReports = {
  onLocationPickerShow: () => {
    logShow(Element.GetMyLocation, Button);
    logShow(Element.Save, Button);
    logShow(Element.EnterZipcode, TextField);
    logShow(Element.Cancel, Button);
  },
  onGetMyLocationClick: () => logClick(Element.GetMyLocation, Button),
  onPermissionsShow: () => {
    logShow(Element.TurnOnLocationDialogue, Dialogue);
    logShow(Element.NotNow, Button);
    logShow(Element.Enable, Button);
  },
  onLocationPermissionEnableClick: () => logClick(Element.Enable, Button),
  onLocationPermissionNotNowClick: () => logClick(Element.NotNow, Button),
  onSaveLocationClick: () => logClick(Element.Save, Button),
  onZipCodeInputDidEnd: () => logClick(Element.EnterZipcode, TextField),
  onCancel: () => logClick(Element.Cancel, Button),
};

/** Location of the item. Each new one is followed by the question whether it can be shipped from there. */
export function useListingLocation() {
  const { draft, updateDraft } = useListingDraft();
  const { queryShippabilityForDraft } = useShippabilityModel();
  const offerProfileLocation = useOfferProfileLocation();

  const setLocation = (location: LocationDetails) => {
    updateDraft({ location });
    queryShippabilityForDraft({ ...draft, location });
  };

  const openPicker = () =>
    LDCommonNavs.presentLocationPicker({
      pickerType: LocationPickerType.Post,
      screenName: `${LDPostFlowAnalyticsController.screenNameForStep(AnalyticsPostFlowStep.Step4)}_Location`,
      prefillLocationDetails: draft.location,
      // A ZIP code covers a whole town: its middle isn't where the item is.
      resultCallback: ({ lat, lon, ...place }: LocationDetails) => {
        setLocation(place.didUseGPS ? { ...place, lat, lon } : place);
        offerProfileLocation({ ...place, lat, lon });
      },
      ...pickerReports,
    });

  return { setLocation, openPicker };
}
