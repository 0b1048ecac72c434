import { defineMessage, defineMessages } from 'react-intl';

export const heartbeatMessages = defineMessages({
  title: {
    id: 'HeartbeatSettingsScreen.title',
    defaultMessage: 'Heartbeat Settings',
    description: 'Title of the screen on which developers set how often the app checks its live connection',
  },
  currentSettings: {
    id: 'HeartbeatSettingsScreen.currentSettings',
    defaultMessage: 'Current Heartbeat Settings',
    description: 'Heading above when the live connection was checked and will be',
  },
  lastHeartbeatTime: {
    id: 'HeartbeatSettingsScreen.lastHeartbeatTime',
    defaultMessage: 'Last Heartbeat Time:',
    description: 'Stands before the time of the last check',
  },
  heartbeatInterval: {
    id: 'HeartbeatSettingsScreen.heartbeatInterval',
    defaultMessage: 'Heartbeat Interval:',
    description: 'Stands before the time between two checks',
  },
  nextHeartbeat: {
    id: 'HeartbeatSettingsScreen.nextHeartbeat',
    defaultMessage: 'Next Heartbeat:',
    description: 'Stands before the time of the next check',
  },
  resetToastMessage: {
    id: 'HeartbeatSettingsScreen.resetToastMessage',
    defaultMessage: 'Heartbeat Interval reset to Statsig default',
    description: 'Told once the interval of the experiment service holds again',
  },
  updateHeartbeatInterval: {
    id: 'HeartbeatSettingsScreen.updateHeartbeatInterval',
    defaultMessage: 'Update Heartbeat Interval',
    description: 'Button that sets the interval between two checks',
  },
});

export const updateToastMessage = defineMessage<{ interval: string }>({
  id: 'HeartbeatSettingsScreen.updateToastMessage',
  defaultMessage: 'Heartbeat Interval updated to {interval}',
  description: 'Told once another interval has been set, such as "5 seconds"',
});
