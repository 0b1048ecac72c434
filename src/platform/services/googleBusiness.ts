import { Config } from '../bundle/buildConfig';
import { http } from '../network/http';

/** The name of a business is the whole "locations/123": it also stands in addresses. */
export interface GoogleBusiness {
  name: string;
  title: string;
}

export interface GoogleReview {
  name: string;
  reviewer?: { displayName?: string; profilePhotoUrl?: string };
  starRating?: string;
  comment?: string;
  createTime?: string;
}

export interface GoogleReviews {
  reviews?: GoogleReview[];
  averageRating?: number;
  totalReviewCount?: number;
}

const PLAYED = Config.LOCAL_BACKEND_URL && `${Config.LOCAL_BACKEND_URL}/google-business`;
const ACCOUNTS = Config.GOOGLE_BUSINESS_ACCOUNTS_URL ?? PLAYED;
const REVIEWS = Config.GOOGLE_BUSINESS_REVIEWS_URL ?? PLAYED;

const READ_MASK = 'title,profile,name,metadata.placeId';

async function get<Answer>(url: string, accessToken: string): Promise<Answer> {
  const { data } = await http.get(url, { headers: { Authorization: `Bearer ${accessToken}` } });
  return Object(data);
}

/** What Google knows of the businesses of an account. Its access token says whose. */
export const googleBusiness = {
  isAvailable: Boolean(ACCOUNTS && REVIEWS),
  async findAccount(accessToken: string): Promise<string> {
    const { accounts } = await get<{ accounts?: { name: string }[] }>(`${ACCOUNTS}/v1/accounts`, accessToken);
    if (!accounts?.[0]) throw new Error('This person has no account for businesses');
    return accounts[0].name;
  },
  async listBusinesses(account: string, accessToken: string): Promise<GoogleBusiness[] | undefined> {
    const url = `${ACCOUNTS}/v1/${account}/locations?read_mask=${READ_MASK}`;
    return (await get<{ locations?: GoogleBusiness[] }>(url, accessToken)).locations;
  },
  findReviews: (account: string, business: string, accessToken: string) =>
    get<GoogleReviews>(`${REVIEWS}/v4/${account}/${business}/reviews`, accessToken),
};
