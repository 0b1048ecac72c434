import { defineMessages } from 'react-intl';

export const webviewMessages = defineMessages({
  secure: {
    id: 'frame.WebViewScreen.secure',
    defaultMessage: 'Secure connection',
    description: 'Name of the lock beside the title of a web page',
  },
  back: {
    id: 'frame.WebviewFooter.back',
    defaultMessage: 'Previous page',
    description: 'Button that leads back within a website',
  },
  forward: {
    id: 'frame.WebviewFooter.forward',
    defaultMessage: 'Next page',
    description: 'Button that leads forward again within a website',
  },
  reload: {
    id: 'frame.WebviewFooter.reload',
    defaultMessage: 'Reload',
    description: 'Button that loads a web page again',
  },
});
