/** The places above all screens where the app's floating layers are drawn. */
export enum PortalHostName {
  StatusModal = 'StatusModal',
  ErrorDialog = 'ErrorDialog',
  UpdateLocationModal = 'UpdateLocationModal',
  NotificationPushPermissionRequestDialog = 'NotificationPushPermissionRequestDialog',
  AdDetailProductModal = 'AdDetailProductModal',
  AdsPostXModal = 'AdsPostXModal',
  /** Mounted by the post flow's own navigator. */
  PostFlowBottomSheet = 'PostFlowBottomSheet',
  PostManagementNavigationPill = 'PostManagementNavigationPill',
}
