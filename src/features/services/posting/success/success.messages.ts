import { defineMessages } from 'react-intl';

export const postServiceSuccessMessages = defineMessages({
  postTitle: {
    id: 'servicePosting.PostServiceSuccessScreen.postTitle',
    defaultMessage: 'Service posted!',
    description: 'Title once a new service is posted',
  },
  updateTitle: {
    id: 'servicePosting.PostServiceSuccessScreen.updateTitle',
    defaultMessage: 'Service updated!',
    description: 'Title once a changed service is saved',
  },
  repostTitle: {
    id: 'servicePosting.PostServiceSuccessScreen.repostTitle',
    defaultMessage: 'Service reposted!',
    description: 'Title once a service is posted again',
  },
  closeLabel: {
    id: 'servicePosting.PostServiceSuccessScreen.closeLabel',
    defaultMessage: 'Close',
    description: 'Name of the button that ends the posting of a service',
  },
  title: {
    id: 'servicePosting.PostServiceSuccessScreen.title',
    defaultMessage: 'Nice work! Get ready to connect with customers',
    description: 'Heading once a service is posted',
  },
  description1: {
    id: 'servicePosting.PostServiceSuccessScreen.description1',
    defaultMessage:
      'Your service listing is being reviewed to ensure it complies with our guidelines, which may take up to a day.',
    description: 'Says why customers don’t find the service yet',
  },
  description2: {
    id: 'servicePosting.PostServiceSuccessScreen.description2',
    defaultMessage: "Don't miss a message",
    description: 'Stands over the button that turns on notifications',
  },
  notificationsCta: {
    id: 'servicePosting.PostServiceSuccessScreen.notificationsCta',
    defaultMessage: 'Turn on notifications',
    description: 'Button that asks for notifications',
  },
  manageButtonTitle: {
    id: 'servicePosting.PostServiceSuccessScreen.manageButtonTitle',
    defaultMessage: 'Manage listings',
    description: 'Button that shows all services of the poster',
  },
});
