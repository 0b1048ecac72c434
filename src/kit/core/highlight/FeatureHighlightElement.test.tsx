import { act, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { layOutAt } from '@/kit/testing/layOutAt';
import { FeatureHighlightElement } from './FeatureHighlightElement';
import { FeatureHighlightScreenProvider } from './FeatureHighlightScreenProvider';

const button = (ready: boolean) => (
  <IntlProvider locale="en">
    <FeatureHighlightScreenProvider>
      <FeatureHighlightElement ready={ready} infoBoxProps={{ content: 'New here' }}>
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
