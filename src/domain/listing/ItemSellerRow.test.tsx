import { render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { UserSellerType } from '@/graphql/generated/schema';
import { ItemSellerRow, type ItemSellerRowProps } from './ItemSellerRow';

const ratings = { total: 87, rating: 4.9, variant: 'lindora' } as const;

const textsOf = (props: Partial<ItemSellerRowProps>) => {
  render(
    <IntlProvider locale="en">
      <ItemSellerRow
        name="Ann"
        variant={UserSellerType.Consumer}
        joined="Oct 2021"
        lastActive="Active today"
        location="Springfield"
        RatingsProps={ratings}
        {...props}
      />
    </IntlProvider>,
  );
  const shown = ['Joined Oct 2021', 'Active today', 'Springfield', /^Verified/];
  const texts = shown.flatMap((text) => screen.queryAllByText(text).map((element) => element.props.children));
  return screen.queryByLabelText(/^Rated/) ? [...texts, 'stars'] : texts;
};

test.each<[string, Partial<ItemSellerRowProps>, string[]]>([
  ['a person', {}, ['Joined Oct 2021', 'Active today', 'stars']],
  ['a newcomer', { RatingsProps: { ...ratings, total: 0 } }, ['Joined Oct 2021', 'Active today']],
  ['a business', { variant: 'premiumBusiness' }, ['Active today', 'Verified Local Business', 'stars']],
  ['a dealer', { variant: UserSellerType.AutoDealer }, ['Active today', 'Verified Auto Dealer', 'stars']],
  ['somebody who has left', { variant: 'deactivated' }, []],
  ['a buyer', { variant: 'buyer', lastActive: undefined, RatingsProps: undefined }, ['Springfield']],
  [
    'the signed-in user, asked for their place',
    { isLocationOverride: true, isJoinedOverride: true },
    ['Joined Oct 2021', 'Active today', 'Springfield'],
  ],
])('%s', (_, props, texts) => {
  expect(textsOf(props)).toEqual(texts);
});

test('a verified identity marks the picture', () => {
  textsOf({ verification: { certalo: true } });
  expect(screen.getByRole('img', { name: 'Certalo' })).toBeOnTheScreen();
});
