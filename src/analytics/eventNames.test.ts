import { AccountEventName } from './account/accountNames';
import * as eventNames from './eventNames';
import { ItemDetailEventName } from './item-detail/itemDetailNames';
import { LDAdEventType } from './LDAnalyticsAds';
import { CheckoutFlowEventName, GoogleAdAttributionEventName } from './payments/checkoutNames';
import { LDSearchEventType } from './search/searchNames';

const tables = [
  eventNames,
  AccountEventName,
  CheckoutFlowEventName,
  GoogleAdAttributionEventName,
  ItemDetailEventName,
  LDAdEventType,
  LDSearchEventType,
];

test('the service takes every event by its name', () => {
  const refused = tables
    .flatMap((names) => Object.values<string>(names))
    .filter((name) => !/^[a-z][a-z0-9_]{0,39}$/i.test(name));
  expect(refused).toEqual([]);
});
