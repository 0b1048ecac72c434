import { defineMessage } from 'react-intl';

export const appVersionMessages = {
  version: defineMessage<{ appVersion: string; buildVersion: string }>({
    id: 'core.AppVersion.version',
    defaultMessage: 'Version {appVersion} ({buildVersion})',
    description: 'Foot of the account page; the second is the number of the build',
  }),
  userId: defineMessage<{ userId: string }>({
    id: 'core.AppVersion.userId',
    defaultMessage: 'User ID: {userId}',
    description: 'Foot of the account page, in builds for testers',
  }),
  deviceId: defineMessage<{ deviceId: string }>({
    id: 'core.AppVersion.deviceId',
    defaultMessage: 'Device ID: {deviceId}',
    description: 'Foot of the account page, in builds for testers',
  }),
};
