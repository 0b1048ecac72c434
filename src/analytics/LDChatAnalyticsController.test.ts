import { LDChatAnalyticsController } from './LDChatAnalyticsController';
import { logEvent } from './logEvent';

jest.mock('./logEvent', () => ({ logEvent: jest.fn() }));

test('a system message takes its context along as text', () => {
  const context = { offerId: 7 };
  LDChatAnalyticsController.trackChatUIEvent(
    'Chat',
    'SystemMessage',
    'InAppMessage',
    'Click',
    'buyer',
    '/offer',
    context,
  );
  expect(logEvent).toHaveBeenCalledWith('chat_ui_event', {
    screen_name: 'Chat',
    element_name: 'SystemMessage',
    element_type: 'InAppMessage',
    action_type: 'Click',
    user_role: 'buyer',
    action_path: '/offer',
    system_message_context: '{"offerId":7}',
  });
});

test('a person is the seller whether ids come as numbers or as texts', () => {
  expect(LDChatAnalyticsController.getUserRole(7, '7')).toBe('seller');
  expect(LDChatAnalyticsController.getUserRole('7', '8')).toBe('buyer');
});
