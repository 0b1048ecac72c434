import { HelpArticleId } from '@/config/HelpArticleId';
import { type Html, html } from '../../pages/html';

interface Article {
  title: string;
  body: Html;
}

const SHIPPING: Article = {
  title: 'How shipping works',
  body: html`
    <ol>
      <li>The buyer pays for the item and its parcel. Lindora keeps the money for now.</li>
      <li>The seller gets a prepaid label by email, and sends the item within three days.</li>
      <li>When it has arrived, the buyer has two days to look at it.</li>
      <li>Then the seller gets the price less the service fee of 12.9%.</li>
    </ol>`,
};

const MEMBERSHIPS: Article = {
  title: 'Your subscriptions',
  body: html`
    <p>The store of your phone sells them and renews them. Change or cancel them there, in your list of subscriptions.</p>
    <p>What you have paid for stays yours until the end of the month.</p>`,
};

const PROMOTIONS: Article = {
  title: 'How promoting works',
  body: html`
    <p>A promoted item is shown above others, to people nearby who look for things like it.</p>
    <p>Pay for some days, or subscribe and move the promotion to another item whenever you like.</p>`,
};

/** Articles of the help centre, by their ids. What the app says about deadlines and fees stands here in full. */
export const HELP_ARTICLES: Partial<Record<string, Article>> = {
  [HelpArticleId.PurchaseProtectionPolicy]: {
    title: 'Purchase protection',
    body: html`
      <p>Whatever is paid for and shipped through Lindora is protected.</p>
      <ul>
        <li>Look at the item within two days after it has arrived. If it isn’t as described, ask for a refund.</li>
        <li>The seller has three days to answer. Who takes it back pays for the parcel.</li>
        <li>If you can’t agree, ask us within five days.</li>
        <li>Orders from stores can be returned for 30 days.</li>
      </ul>
      <p>What you pick up and pay for in person isn’t covered.</p>`,
  },
  [HelpArticleId.ProcessReturn]: {
    title: 'How returns work',
    body: html`
      <ol>
        <li>You accept the request, and we send the buyer a label.</li>
        <li>The buyer has five days to send the item back.</li>
        <li>When you have it, the buyer gets the money.</li>
      </ol>
      <p>If it isn’t sent back in time, the money is yours.</p>`,
  },
  [HelpArticleId.ShippingFTUE]: SHIPPING,
  [HelpArticleId.ShippingPolicy]: SHIPPING,
  [HelpArticleId.ShippingGetPaid]: SHIPPING,
  [HelpArticleId.ManagePremium]: MEMBERSHIPS,
  [HelpArticleId.SellingFaster]: PROMOTIONS,
  [HelpArticleId.CommunityGuidelines]: {
    title: 'Community Rules',
    body: html`
      <ul>
        <li>Be kind. Argue about the matter, never about the person.</li>
        <li>Ask and answer about life around here. What you sell belongs in a listing.</li>
        <li>Keep private what is private: no phone numbers, addresses or photos of others.</li>
        <li>Write only what you know to be true.</li>
      </ul>
      <p>Posts that break these rules are removed. Report what you find.</p>`,
  },
  [HelpArticleId.ProhibitedJobsGuidelines]: {
    title: 'Prohibited jobs',
    body: html`
      <ul>
        <li>Jobs for which people have to pay first.</li>
        <li>Jobs that name no employer, no place or no pay.</li>
        <li>Jobs that leave out people for who they are.</li>
        <li>Anything against the law.</li>
      </ul>`,
  },
  [HelpArticleId.ServicesPostingPolicy]: {
    title: 'Services posting policy',
    body: html`
      <ul>
        <li>Offer only what you do yourself, and have the licence that it needs.</li>
        <li>Show photos of your own work.</li>
        <li>Name a price that you keep to.</li>
      </ul>`,
  },
};

/** Pages that the app asks for by a topic in place of an id. */
export const findTopic = (path: string): Article | undefined => {
  if (path.includes('promo')) return PROMOTIONS;
  return path.includes('shipping') ? SHIPPING : undefined;
};
