import { render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from '@/kit/core/Text';
import { Chat, type ChatProps } from './Chat';

const menu = 'Menu';
const Menu = () => <Text>{menu}</Text>;

const messages: ChatProps['messages'] = [
  {
    variant: 'chat',
    item: { id: '1', variant: 'recipient', message: 'Hello', dateSent: new Date(2026, 2, 1) },
  },
];
const ShipsForBannerProps = { shippingPrice: '7.50' };
const ShipByBannerProps = { date: '2026-03-06' };

const shown = () =>
  ['Hello', 'Ships for $7.50', 'Ship by Friday, March 6', 'Lead info', 'Item removed', 'Ann', 'Menu'].filter(
    (text) => screen.queryByText(text),
  );

it.each<[string, Partial<ChatProps>, string[]]>([
  ['the date before the price', { ShipsForBannerProps, ShipByBannerProps }, ['Ship by Friday, March 6']],
  ['the price', { ShipsForBannerProps }, ['Ships for $7.50']],
  ['the buyer before all', { ShipByBannerProps, showLeadBanner: true }, ['Lead info']],
])('of several banners it shows %s', (_what, props, banners) => {
  open(props);
  expect(shown()).toEqual(['Hello', ...banners, 'Ann', 'Menu']);
});

it.each<[string, Partial<ChatProps>, string[]]>([
  ['an item that was removed', { isItemRemoved: true }, ['Item removed', 'Ann', 'Menu']],
  ['a person who has gone', { isItemRemoved: true, isRecipientDeactivated: true }, ['Hello']],
])('nothing can be written about %s', (_what, props, texts) => {
  open({ ...props, ShipsForBannerProps });
  expect(shown()).toEqual(texts);
  expect(screen.queryByTestId('chatChatInput')).toBeNull();
});

function open(props: Partial<ChatProps>) {
  render(
    <IntlProvider locale="en">
      <Chat
        messages={messages}
        ProfileProps={{ id: '2', name: 'Ann', variant: 'consumer' }}
        dropdown={<Menu />}
        onSend={async () => undefined}
        testId="chat"
        {...props}
      />
    </IntlProvider>,
  );
}
