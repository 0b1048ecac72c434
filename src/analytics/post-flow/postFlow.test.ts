import { logAppsflyerEvent } from '../appsflyer';
import { logBrazeEvent } from '../braze';
import { logEvent } from '../logEvent';
import { AnalyticsPostFlowStep } from './AnalyticsPostFlowStep';
import { LDPostFlowAnalyticsController as postFlow } from './LDPostFlowAnalyticsController';
import { LDPostFlowAnalyticsStep1 } from './LDPostFlowAnalyticsStep1';
import { LDPostFlowAnalyticsStep2 } from './LDPostFlowAnalyticsStep2';
import { LDPostFlowAnalyticsStep4 } from './LDPostFlowAnalyticsStep4';
import { LDPostFlowAnalyticsStep5 } from './LDPostFlowAnalyticsStep5';

jest.mock('../logEvent', () => ({ logEvent: jest.fn() }));
jest.mock('../appsflyer', () => ({ logAppsflyerEvent: jest.fn() }));
jest.mock('../braze', () => ({ logBrazeEvent: jest.fn() }));

const sent = (log: typeof logEvent) => jest.mocked(log).mock.calls;

beforeEach(() => {
  jest.clearAllMocks();
  postFlow.setIsEditing(false);
  postFlow.setPostFlowSessionId('s1');
  postFlow.setCategoryId('5.12.3');
  postFlow.setCategorizationEnforced(true);
});

test.each([
  [false, 'postflow_ui_event', 'PostItem1_Photo', 'Close'],
  [true, 'editflow_ui_event', 'EditItem1_Photo', 'Discard'],
])('while editing is %s, events are "%s" on "%s"', (isEditing, eventName, screenName, exitElement) => {
  postFlow.setIsEditing(isEditing);
  postFlow.trackOnExit(AnalyticsPostFlowStep.Step1, 'Bike', 2);
  LDPostFlowAnalyticsStep1.trackPhotoSelection('OtherAlbum', 'SelectPhoto', 'Click', 3);
  LDPostFlowAnalyticsStep2.trackNext('Used');
  const button = { element_type: 'Button', action_type: 'Click', flow_session_id: 's1' };
  expect(sent(logEvent)).toEqual([
    [
      eventName,
      { ...button, screen_name: screenName, element_name: exitElement, item_title: 'Bike', num_photos: 2 },
    ],
    [
      eventName,
      { ...button, screen_name: `${screenName}_OtherAlbum`, element_name: 'SelectPhoto', num_photos: 3 },
    ],
    [
      'postflow_details_submitted',
      {
        ...button,
        screen_name: isEditing ? 'EditItem2_Details' : 'PostItem2_Details',
        element_name: 'Next',
        condition: 'Used',
        categorization_enforced: 'true',
        category_id_L1: '5',
        category_id_L2: '12',
      },
    ],
  ]);
});

test('attribution hears of a shared item and a chosen place, but not while one is edited', () => {
  LDPostFlowAnalyticsStep5.trackClickEvent('Share');
  LDPostFlowAnalyticsStep4.trackLocationClickEvent('Save', 'Button');
  LDPostFlowAnalyticsStep5.trackClickEvent('SellFaster');
  postFlow.setIsEditing(true);
  LDPostFlowAnalyticsStep5.trackClickEvent('Share');
  expect(sent(logAppsflyerEvent)).toEqual([
    ['item_shared', sent(logEvent)[0]?.[1]],
    ['location_set', sent(logEvent)[1]?.[1]],
  ]);
});

test.each([
  [false, true, 'item_posted', 'shipping_item_posted'],
  [false, false, 'item_posted', 'item_posted'],
  [true, true, 'item_edited', 'item_edited'],
])(
  'edited %s and shippable %s: "%s", for attribution "%s"',
  (isEditing, shippingEnabled, name, attributed) => {
    const listing = { id: 7, listingId: 'a-7', fulfillmentDetails: { shippingEnabled }, photos: [{}] };
    postFlow.trackSuccessfulCreateOrUpdateListing(listing, { isEditing, isCategorizationEnforced: false });
    expect(sent(logEvent)).toEqual([
      [
        name,
        expect.objectContaining({
          item_id: '7',
          is_shippable: String(shippingEnabled),
          photos_uploaded: 1,
          categorization_enforced: 'false',
          flow_session_id: 's1',
        }),
      ],
    ]);
    expect(sent(logBrazeEvent).map(([event]) => event)).toEqual([name]);
    expect(sent(logAppsflyerEvent).map(([event]) => event)).toEqual([attributed]);
  },
);

test('a failed posting tells what was to be posted, and the beginning of the error', () => {
  postFlow.trackFailedToCreateOrUpdateListing({
    isEditing: false,
    totalPhotoCount: 2,
    photosWithUuidCount: 1,
    uuids: ['u1'],
    categoryId: '5.12.3',
    error: `start ${'x'.repeat(200)}`,
  });
  const [name, params] = sent(logEvent)[0] ?? [];
  expect(name).toBe('item_posted_failed');
  expect(params).toMatchObject({ cover_photo_uuid: 'missing', category_id_L3: '3' });
  expect(params?.error).toHaveLength(100);
  expect(params?.error).toMatch(/^start /);
});
