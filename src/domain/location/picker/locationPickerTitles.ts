import type { MessageDescriptor } from 'react-intl';
import { LocationPickerType } from './LocationPickerType';
import { locationPickerMessages as messages } from './locationPicker.messages';

export const locationPickerTitles: Record<LocationPickerType, MessageDescriptor> = {
  [LocationPickerType.Search]: messages.searchLocation,
  [LocationPickerType.FirstSearch]: messages.searchLocation,
  [LocationPickerType.Meetup]: messages.searchLocation,
  [LocationPickerType.Post]: messages.setLocation,
  [LocationPickerType.LocalNews]: messages.setLocation,
  [LocationPickerType.User]: messages.profileLocation,
  [LocationPickerType.Profile]: messages.profileLocation,
};
