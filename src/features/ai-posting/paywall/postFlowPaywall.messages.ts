import { defineMessages } from 'react-intl';

export const postFlowPaywallMessages = defineMessages({
  subscribeButtonText: {
    id: 'postflow-phoenix.PostFlowPaywallScreen.subscribeButtonText',
    defaultMessage: 'Subscribe and post',
    description: 'Button that buys a plan of posts and posts the item',
  },
  singlePostButtonText: {
    id: 'postflow-phoenix.PostFlowPaywallScreen.singlePostButtonText',
    defaultMessage: 'Post 1 item',
    description: 'Button that pays for one post and posts the item',
  },
  seeMoreText: {
    id: 'postflow-phoenix.PostFlowPaywallScreen.seeMoreText',
    defaultMessage: 'See more',
    description: 'Shows all ways to pay for a post',
  },
  seeLessText: {
    id: 'postflow-phoenix.PostFlowPaywallScreen.seeLessText',
    defaultMessage: 'See less',
    description: 'Shows only the first ways to pay for a post',
  },
  automaticRenewalText: {
    id: 'postflow-phoenix.PostFlowPaywallScreen.automaticRenewalText',
    defaultMessage: 'Automatically renews. Cancel anytime.',
    description: 'Below the plans of posts, when one is chosen',
  },
});
