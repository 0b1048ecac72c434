import { Config } from '@/platform/bundle/buildConfig';
import type { QueryParamValues } from './LDUrlUtilities';
import { Url } from './Url';
import { Urls } from './Urls';

const businessSite = Config.BUSINESS_WEBSITE ?? Config.LOCAL_BACKEND_URL ?? '';

export type WebViewLinks = ReturnType<typeof buildLinks>;

const tables = new Map<string, WebViewLinks>();

/** Pages of the website that are shown inside the app, and mostly told so. One table for each website address. */
export function createWebViewLinks(websiteUrl: string): WebViewLinks {
  const links = tables.get(websiteUrl) ?? buildLinks(websiteUrl);
  tables.set(websiteUrl, links);
  return links;
}

function buildLinks(websiteUrl: string) {
  const page = (path: string) => `${websiteUrl}${path}/?flavour=app`;
  const help = (topic: string) => page(`/app/help/${topic}`);
  const contact = (topic: string, params: QueryParamValues) =>
    Url.create(`${websiteUrl}${Urls.contactUs(topic)}`, { ...params, flavour: 'app' });

  return {
    LindoraAbout: page('/about'),
    LindoraTerms: page('/terms'),
    LindoraPrivacy: page('/privacy'),
    MyJobs: `${websiteUrl}/my-jobs`,
    PostAJob: `${businessSite}/jobs/learn-more`,
    PostAService: `${businessSite}/services/learn-more`,
    LocalAdvertising: `${businessSite}/advertising/local`,
    AccountRecovery: contact('account', { selected: 'account_verification' }),
    PublicProfileByUserId: (userId: string | number) => `${websiteUrl}/p/${encodeURIComponent(userId)}`,
    MerchantProfileByUuid: (uuid: string) => `${websiteUrl}/s/${encodeURIComponent(uuid)}`,
    BuyerProtectionForm: (orderId: string | number) =>
      contact('shipping', {
        selected: 'shipping_on_lindora_submit_a_buyer_protection_claim',
        order_id: orderId,
      }),
    SellerShippingPolicyHelp: help('seller/shipping'),
    BuyerShippingPolicyHelp: help('buyer/shipping'),
    PromotionFTUEHelp: help('seller/promo/sell_faster'),
    PromotionHelp: help('seller/promo/how_to_promote'),
    ManagePromotionsHelp: help('seller/promo/vantaro'),
  };
}
