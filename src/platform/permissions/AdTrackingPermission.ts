/** What the person told iOS about tracking; the numbers are the system's. */
export enum AdTrackingPermission {
  IOSStatusNotDetermined = 0,
  IOSStatusRestricted = 1,
  IOSStatusDenied = 2,
  IOSStatusAuthorized = 3,
}
