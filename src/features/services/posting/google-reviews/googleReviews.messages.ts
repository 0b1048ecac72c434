import { defineMessage, type MessageTag } from 'react-intl';

export const sectionMessages = {
  addReviews: defineMessage<{ muted: MessageTag }>({
    id: 'servicePosting.ImportGoogleReviewsSection.addReviews',
    defaultMessage: 'Reviews from Google <muted>(optional)</muted>',
    description: 'Heading over the reviews in the form for a service',
  }),
  connectWithGoogle: defineMessage({
    id: 'servicePosting.ImportGoogleReviewsSection.connectWithGoogle',
    defaultMessage: 'Connect with Google',
    description: 'Button that brings reviews over from Google',
  }),
  addReviewsDescription: defineMessage({
    id: 'servicePosting.ImportGoogleReviewsSection.addReviewsDescription',
    defaultMessage:
      'Connect to your Google Business Profile and import up to five of your most recent reviews.',
    description: 'Says what connecting with Google is good for',
  }),
  reviewsAdded: defineMessage<{ numReviews: number }>({
    id: 'servicePosting.ImportGoogleReviewsSection.reviewsAdded',
    defaultMessage: '{numReviews, plural, one {# review added} other {# reviews added}}',
    description: 'Says how many reviews a service has from Google',
  }),
  googleSignInError: defineMessage({
    id: 'servicePosting.ImportGoogleReviewsSection.googleSignInError',
    defaultMessage: 'There was an error signing in to Google. Please try again later.',
    description: 'Text of the dialog after a failed sign-in at Google',
  }),
  removeReviews: defineMessage({
    id: 'servicePosting.ImportGoogleReviewsSection.removeReviews',
    defaultMessage: 'Remove reviews',
    description: 'Title of the question whether to remove the reviews, and name of the button that asks it',
  }),
  removeReviewsDescription: defineMessage({
    id: 'servicePosting.ImportGoogleReviewsSection.removeReviewsDescription',
    defaultMessage:
      'Your Google reviews will no longer be visible on your posts. You can always add them back later.',
    description: 'Text of the question whether to remove the reviews',
  }),
  remove: defineMessage({
    id: 'servicePosting.ImportGoogleReviewsSection.remove',
    defaultMessage: 'Remove',
    description: 'Removes the reviews',
  }),
};

export const postServiceGoogleBusinessListMessages = {
  selectBusiness: defineMessage({
    id: 'servicePosting.PostServiceGoogleBusinessListScreen.selectBusiness',
    defaultMessage: 'Select my business',
    description: 'Title of the list of businesses that somebody has at Google',
  }),
  selectBusinessDescription: defineMessage({
    id: 'servicePosting.PostServiceGoogleBusinessListScreen.selectBusinessDescription',
    defaultMessage:
      'Select your Google Business Profile below, and import up to five of your latest reviews.',
    description: 'Stands above the businesses that somebody has at Google',
  }),
  emptyStateTitle: defineMessage({
    id: 'servicePosting.PostServiceGoogleBusinessListScreen.emptyStateTitle',
    defaultMessage: 'No linked businesses',
    description: 'Title when somebody has no business at Google',
  }),
  emptyStateDescription: defineMessage({
    id: 'servicePosting.PostServiceGoogleBusinessListScreen.emptyStateDescription',
    defaultMessage: 'Try selecting a different Google account.',
    description: 'Advice when somebody has no business at Google',
  }),
  fetchReviewsFromBusinessError: defineMessage({
    id: 'servicePosting.PostServiceGoogleBusinessListScreen.fetchReviewsFromBusinessError',
    defaultMessage:
      'There was an error fetching reviews from your Google Business Profile. Please try again later.',
    description: 'Text of the dialog when Google doesn’t give the reviews',
  }),
  fetchListOfBusinessesError: defineMessage({
    id: 'servicePosting.PostServiceGoogleBusinessListScreen.fetchListOfBusinessesError',
    defaultMessage: 'There was an error fetching your Google Businesses Profiles. Please try again later.',
    description: 'Text of the dialog when Google doesn’t give the businesses',
  }),
  next: defineMessage({
    id: 'servicePosting.PostServiceGoogleBusinessListScreen.next',
    defaultMessage: 'Next',
    description: 'Shows the reviews of the selected business',
  }),
  close: defineMessage({
    id: 'servicePosting.PostServiceGoogleBusinessListScreen.close',
    defaultMessage: 'Close',
    description: 'Leads back to the form for a service',
  }),
};

export const postServiceGoogleAddReviewsMessages = {
  previewMyReviews: defineMessage({
    id: 'servicePosting.PostServiceGoogleAddReviewsScreen.previewMyReviews',
    defaultMessage: 'Preview my reviews',
    description: 'Title over the reviews that would be brought over',
  }),
  importReviewsDescription: defineMessage({
    id: 'servicePosting.PostServiceGoogleAddReviewsScreen.importReviewsDescription',
    defaultMessage:
      "We'll import the five most recent reviews from your Google Business Profile as shown below. These reviews may take 24 hours to appear on your Lindora profile.",
    description: 'Stands above the reviews that would be brought over',
  }),
  noReviewsTitle: defineMessage({
    id: 'servicePosting.PostServiceGoogleAddReviewsScreen.noReviewsTitle',
    defaultMessage: "We don't see any reviews",
    description: 'Title when a business has no reviews at Google',
  }),
  noReviewsDescription: defineMessage({
    id: 'servicePosting.PostServiceGoogleAddReviewsScreen.noReviewsDescription',
    defaultMessage:
      "Ask your happy customers to leave reviews on your Google Business Profile. They will show up here once they're posted.",
    description: 'Advice when a business has no reviews at Google',
  }),
  close: defineMessage({
    id: 'servicePosting.PostServiceGoogleAddReviewsScreen.close',
    defaultMessage: 'Close',
    description: 'Leads back to the form for a service',
  }),
  addReviews: defineMessage({
    id: 'servicePosting.PostServiceGoogleAddReviewsScreen.addReviews',
    defaultMessage: 'Add reviews',
    description: 'Brings the reviews over',
  }),
};

export const postServiceGoogleReviewsSuccessMessages = {
  successTitle: defineMessage({
    id: 'servicePosting.PostServiceGoogleReviewsSuccessScreen.successTitle',
    defaultMessage: 'Success',
    description: 'Title once reviews have been brought over',
  }),
  googleReviewsAdded: defineMessage({
    id: 'servicePosting.PostServiceGoogleReviewsSuccessScreen.googleReviewsAdded',
    defaultMessage: 'Google reviews added!',
    description: 'Heading once reviews have been brought over',
  }),
  successDescription: defineMessage({
    id: 'servicePosting.PostServiceGoogleReviewsSuccessScreen.successDescription',
    defaultMessage: 'Post your service to make them visible, and start reaching new customers.',
    description: 'Says what is left to do once reviews have been brought over',
  }),
  close: defineMessage({
    id: 'servicePosting.PostServiceGoogleReviewsSuccessScreen.close',
    defaultMessage: 'Close',
    description: 'Leads back to the form for a service',
  }),
};
