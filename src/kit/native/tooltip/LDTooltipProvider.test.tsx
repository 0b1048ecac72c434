import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useRef } from 'react';
import { IntlProvider } from 'react-intl';
import { Pressable, View, type ViewInstance } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Text } from '@/kit/core/Text';
import { LDTooltipProvider } from './LDTooltipProvider';
import { type TooltipRequest, useTooltip } from './useTooltip';

type Options = Omit<TooltipRequest, 'clickComponent'>;

let anchorWidth = 20;

function Opener(options: Options) {
  const { showTooltip } = useTooltip();
  const anchor = useRef<ViewInstance>(null);
  const open = () => {
    const clickComponent = anchor.current;
    if (!clickComponent) return;
    jest
      .spyOn(clickComponent, 'measureInWindow')
      .mockImplementation((answer) => answer(0, 0, anchorWidth, anchorWidth));
    showTooltip({ ...options, clickComponent });
  };
  return (
    <View ref={anchor}>
      <Pressable role="button" onPress={open}>
        <Text>{options.content.toUpperCase()}</Text>
      </Pressable>
    </View>
  );
}

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const renderOpeners = (...openers: Options[]) =>
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <LDTooltipProvider>
          {openers.map((options) => (
            <Opener key={options.content} {...options} />
          ))}
        </LDTooltipProvider>
      </SafeAreaProvider>
    </IntlProvider>,
  );

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.useFakeTimers();
  anchorWidth = 20;
});
afterEach(() => jest.useRealTimers());

it('hides a highlight after a while and tells that nobody closed it', () => {
  const onHide = jest.fn();
  renderOpeners({ content: 'new', type: 'highlight', onHide });
  press('NEW');
  act(() => jest.advanceTimersByTime(4999));
  expect(screen.getByText('new')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('new')).toBeNull();
  expect(onHide.mock.calls).toEqual([[false]]);
});

it('keeps a newer tooltip open when the time of an older one is over', () => {
  renderOpeners({ content: 'old', type: 'highlight' }, { content: 'young' });
  press('OLD');
  act(() => jest.advanceTimersByTime(3000));
  press('YOUNG');
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.queryByText('old')).toBeNull();
  expect(screen.getByText('young')).toBeOnTheScreen();
});

it('is closed by its button, once', () => {
  const onShow = jest.fn();
  const onHide = jest.fn();
  renderOpeners({ content: 'help', onShow, onHide });
  press('HELP');
  expect(onShow).toHaveBeenCalledTimes(1);
  press('Close');
  expect(screen.queryByText('help')).toBeNull();
  expect(onHide.mock.calls).toEqual([[true]]);
});

it('points at nothing that has no place on the screen', () => {
  anchorWidth = 0;
  renderOpeners({ content: 'lost' });
  press('LOST');
  expect(screen.queryByText('lost')).toBeNull();
});
