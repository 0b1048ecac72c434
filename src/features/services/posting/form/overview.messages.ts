import { defineMessage, type MessageTag } from 'react-intl';

export const postServiceOverviewMessages = {
  backLabel: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.backLabel',
    defaultMessage: 'Back',
    description: 'Name of the button that leaves the form for a service',
  }),
  postFormTitle: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.postFormTitle',
    defaultMessage: 'Post my service',
    description: 'Title of the form for a new service',
  }),
  editFormTitle: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.editFormTitle',
    defaultMessage: 'Edit my service',
    description: 'Title of the form that changes a service',
  }),
  serviceBusinessName: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceBusinessName',
    defaultMessage: 'My business name',
    description: 'Label of a field in the form for a service',
  }),
  serviceBusinessNameTooltip: defineMessage<{ LDLink: MessageTag }>({
    id: 'servicePosting.PostServiceOverviewScreen.serviceBusinessNameTooltip',
    defaultMessage:
      'Lindora Services postings are only available for businesses. <LDLink>Services posting policy.</LDLink>',
    description: 'Help for the business name; the link opens an article',
  }),
  serviceIntroduction: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceIntroduction',
    defaultMessage: 'My introduction',
    description: 'Label of a field in the form for a service',
  }),
  serviceIntroductionHelpText: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceIntroductionHelpText',
    defaultMessage: 'Customers will contact you in the Lindora app; you can share your phone number in chat.',
    description: 'Help below the introduction',
  }),
  serviceIntroductionPlaceholder: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceIntroductionPlaceholder',
    defaultMessage: 'Why should customers hire you?',
    description: 'Stands in the empty introduction',
  }),
  serviceYearFounded: defineMessage<{ Muted: MessageTag }>({
    id: 'servicePosting.PostServiceOverviewScreen.serviceYearFounded',
    defaultMessage: 'Year founded <Muted>(optional)</Muted>',
    description: 'Label of a field in the form for a service',
  }),
  serviceDetails: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceDetails',
    defaultMessage: 'Service details',
    description: 'Heading over category and location of a service',
  }),
  serviceDetailsDescription: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceDetailsDescription',
    defaultMessage: 'Select the category and location of your service to reach the right customers',
    description: 'Stands below the heading of category and location',
  }),
  serviceCategory: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceCategory',
    defaultMessage: 'Category',
    description: 'Label of a field in the form for a service',
  }),
  serviceCategoryTooltip: defineMessage<{ LDLink: MessageTag }>({
    id: 'servicePosting.PostServiceOverviewScreen.serviceCategoryTooltip',
    defaultMessage: "If you don't see your category, please contact us <LDLink>here.</LDLink>",
    description: 'Help for the category; the link opens a web page',
  }),
  serviceLocation: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceLocation',
    defaultMessage: 'My location',
    description: 'Label of a field in the form for a service',
  }),
  serviceLocationHelp: defineMessage<{ postCodeLength: number }>({
    id: 'servicePosting.PostServiceOverviewScreen.serviceLocationHelp',
    defaultMessage: 'Enter a {postCodeLength} digit ZIP code',
    description: 'Help below the location',
  }),
  serviceLocationTooltip: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.serviceLocationTooltip',
    defaultMessage:
      'Choose the location your business serves. Customers within a 30-mile radius will see your listing.',
    description: 'Help for the location',
  }),
  servicePricingDetails: defineMessage<{ Muted: MessageTag }>({
    id: 'servicePosting.PostServiceOverviewScreen.pricingDetails',
    defaultMessage: 'Pricing details <Muted>(optional)</Muted>',
    description: 'Heading over the prices of a service',
  }),
  servicePricingDetailsDescription: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.pricingDetailsDescription',
    defaultMessage: 'Add how you want to be compensated',
    description: 'Stands below the heading of the prices',
  }),
  servicePricing: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.pricing',
    defaultMessage: 'Pricing',
    description: 'Label of the choice between one price and two',
  }),
  serviceStartingPrice: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.startingPrice',
    defaultMessage: 'Starting price',
    description: 'Choice of one price, and the label of its field',
  }),
  serviceRange: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.range',
    defaultMessage: 'Range',
    description: 'Choice of a lowest and a highest price',
  }),
  serviceMinPrice: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.minPrice',
    defaultMessage: 'Min',
    description: 'Label of the lowest price',
  }),
  serviceMaxPrice: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.maxPrice',
    defaultMessage: 'Max',
    description: 'Label of the highest price',
  }),
  serviceQuoteRate: defineMessage({
    id: 'servicePosting.PostServiceOverviewScreen.quoteRate',
    defaultMessage: 'Rate',
    description: 'Label of what a price is for, such as an hour',
  }),
  next: defineMessage({
    id: 'servicePosting.PostServiceOverviewNextButton.nextButtonTitle',
    defaultMessage: 'Next',
    description: 'Button that goes on with a new service',
  }),
  save: defineMessage({
    id: 'servicePosting.PostServiceOverviewNextButton.saveButtonTitle',
    defaultMessage: 'Save',
    description: 'Button that saves a changed service',
  }),
};
