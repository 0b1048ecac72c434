import { defineMessages } from 'react-intl';
import { Environment } from '@/config/environment';

export const serverSettingMessages = defineMessages({
  title: {
    id: 'account-stack.server-setting.title',
    defaultMessage: 'Server settings',
    description: 'Title of the screen on which developers choose the servers that the app talks to',
  },
  [Environment.Development]: {
    id: 'account-stack.server-setting.development',
    defaultMessage: 'Development',
    description: 'Name of a set of servers',
  },
  [Environment.Staging]: {
    id: 'account-stack.server-setting.staging',
    defaultMessage: 'Staging',
    description: 'Name of a set of servers',
  },
  [Environment.ProdBeta]: {
    id: 'account-stack.server-setting.prodbeta',
    defaultMessage: 'ProdBeta',
    description: 'Name of a set of servers',
  },
  [Environment.Production]: {
    id: 'account-stack.server-setting.production',
    defaultMessage: 'Production',
    description: 'Name of a set of servers',
  },
});
