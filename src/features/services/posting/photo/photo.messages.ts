import { defineMessages } from 'react-intl';

export const photoMessages = defineMessages({
  showcaseMyBusiness: {
    id: 'servicePosting.ServiceProfilePhoto.showcaseMyBusiness',
    defaultMessage: 'Showcase my business',
    description: 'Heading over the photo in the form for a service',
  },
  createAStandoutProfile: {
    id: 'servicePosting.ServiceProfilePhoto.createAStandoutProfile',
    defaultMessage: 'Update your profile photo and intro to build trust with new customers.',
    description: 'Says what the photo of a service is good for',
  },
  userProfileAccessibilityLabel: {
    id: 'servicePosting.ServiceProfilePhoto.accessibilityLabel',
    defaultMessage: 'My profile photo',
    description: 'Name of the photo in the form for a service, which picks another one',
  },
  optional: {
    id: 'servicePosting.ServiceProfilePhoto.optional',
    defaultMessage: '(Optional)',
    description: 'Stands below the photo in the form for a service',
  },
  userProfileUploadError: {
    id: 'servicePosting.ServiceProfilePhoto.userProfileUploadError',
    defaultMessage: 'Error uploading your photo.',
    description: 'Toast after a photo that could not be sent',
  },
  avatarAlt: {
    id: 'profile.UserProfilePhoto.avatarAlt',
    defaultMessage: 'User profile photo',
    description: 'Describes the photo of a person or business',
  },
});
