import { LDPermission } from '@/platform/permissions/permissions';

/** Purposes for which a place is picked. */
export const LocationPickerType = {
  Search: 0,
  /** First search: no place is known yet. */
  FirstSearch: 1,
  Post: 2,
  User: 3,
  Meetup: 4,
  Profile: 5,
  LocalNews: 6,
} as const;

export type LocationPickerType = (typeof LocationPickerType)[keyof typeof LocationPickerType];

const permissions: Partial<Record<LocationPickerType, LDPermission>> = {
  [LocationPickerType.Post]: LDPermission.LocationPost,
  [LocationPickerType.User]: LDPermission.LocationUser,
  [LocationPickerType.Meetup]: LDPermission.LocationMeetup,
};

export const permissionTypeForPickerType = (type: LocationPickerType): LDPermission =>
  permissions[type] ?? LDPermission.LocationSearch;
