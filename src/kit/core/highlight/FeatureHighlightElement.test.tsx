import { act, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { StyleSheet, Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { layOutAt } from '@/kit/testing/layOutAt';
import { FeatureHighlightElement } from './FeatureHighlightElement';
import { FeatureHighlightScreenProvider } from './FeatureHighlightScreenProvider';

const button = (ready: boolean) => (
  <IntlProvider locale="en">
    <FeatureHighlightScreenProvider>
      <FeatureHighlightElement ready={ready} infoBoxProps={{ content: 'New here', position: 'bottom' }}>
        <Text>Button</Text>
      </FeatureHighlightElement>
    </FeatureHighlightScreenProvider>
  </IntlProvider>
);

it('points at nothing whose moment passed while its place was looked up', () => {
  let report = () => {};
  layOutAt(0, 0, 0, 0).mockImplementation((tell) => {
    report = () => tell(90, 700, 185, 48);
  });
  const { rerender } = render(button(true));
  act(() => report());
  expect(screen.getByText('New here')).toBeOnTheScreen();
  rerender(button(false));
  rerender(button(true));
  rerender(button(false));
  act(() => report());
  expect(screen.queryByText('New here')).not.toBeOnTheScreen();
});

const topOf = (element: ReactTestInstance | null): unknown =>
  element && (StyleSheet.flatten(element.props.style)?.top ?? topOf(element.parent));

it('follows a button that moves while it is pointed at', () => {
  jest.useFakeTimers();
  layOutAt(90, 100, 185, 48);
  render(button(true));
  expect(topOf(screen.getByText('New here'))).toBe(148);
  layOutAt(90, 125, 185, 48);
  act(() => jest.advanceTimersByTime(500));
  expect(topOf(screen.getByText('New here'))).toBe(173);
});
