import type { ValueOf } from '@/analytics/ownNames';

/** Names of the filters, as the server and the addresses of the screen know them. */
export const MyListingsFilters = { Status: 'status', PostDate: 'post_date', Query: 'query' } as const;

export const MyListingsFilterStatusOptions = { ForSale: 'for_sale', Archived: 'archived' } as const;
export type MyListingsFilterStatusOptions = ValueOf<typeof MyListingsFilterStatusOptions>;

export const MyListingsPostDateOptions = {
  All: 'all',
  Today: 'today',
  ThisWeek: 'this_week',
  ThisMonth: 'this_month',
  PrevMonth: 'prev_month',
  PrevThreeMonths: 'prev_three_months',
  Older: 'older',
} as const;
export type MyListingsPostDateOptions = ValueOf<typeof MyListingsPostDateOptions>;
