import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Dimensions } from 'react-native';
import { getAvatarVariant } from './getAvatarVariant';
import { ProfileAboutSection } from './ProfileAboutSection';
import { ProfileCompliments } from './ProfileCompliments';

const user = userEvent.setup();

it.each([
  ['autos', { certalo: true }, 'motors'],
  ['pro', undefined, 'proSeller'],
  ['consumer', { certalo: true }, 'certalo'],
  ['consumer', undefined, 'consumer'],
  ['premiumPurple', { certalo: true }, 'premiumPurple'],
] as const)('marks "%s" with %j as "%s"', (variant, verification, badge) => {
  expect(getAvatarVariant(variant, verification)).toBe(badge);
});

describe('compliments', () => {
  const names = ['On time', 'Friendly', 'Reliable', 'Polite', 'Fair'];
  const compliments = names.map((text, index) => ({ text, count: index + 1 }));
  const hidden = { includeHiddenElements: true };

  const layOut = (element: Parameters<typeof fireEvent>[0], width: number) =>
    fireEvent(element, 'layout', { nativeEvent: { layout: { width } } });
  const layOutList = (width: number) => {
    const [entry] = screen.getAllByTestId('praise-container');
    if (entry) layOut(entry, width);
  };
  const rows = () => screen.queryAllByTestId('praise-compliment', hidden);

  function open(windowWidth: number, listWidth: number) {
    const window = { ...Dimensions.get('window'), width: windowWidth };
    Dimensions.set({ window, screen: window });
    render(
      <IntlProvider locale="en">
        <ProfileCompliments compliments={compliments} testId="praise" />
      </IntlProvider>,
    );
    expect(rows()).toHaveLength(5);
    for (const row of rows()) layOut(row, 100);
    layOutList(listWidth);
  }

  it.each([
    ['four on a phone, whatever their widths', 390, 200, 4],
    ['on a wide screen as many as leave room', 1280, 301, 3],
    ['none more where they would fill the line', 1280, 300, 2],
    ['all that fit', 1280, 501, 5],
  ])('shows %s', (_, windowWidth, listWidth, count) => {
    open(windowWidth, listWidth);
    expect(rows()).toHaveLength(count);
    expect(screen.queryAllByText('See more', hidden)).toHaveLength(count < 5 ? 1 : 0);
  });

  it('shows the others on request, and needs no more button once all fit', async () => {
    open(1280, 301);
    fireEvent.press(screen.getByText('See more', hidden));
    expect(rows()).toHaveLength(5);
    expect(screen.getByText('See less', hidden)).toBeOnTheScreen();
    layOutList(600);
    expect(rows()).toHaveLength(5);
    expect(screen.queryByText('See less', hidden)).toBeNull();
  });

  it('reads all to a screen reader, also those out of sight', () => {
    open(1280, 150);
    expect(rows()).toHaveLength(1);
    expect(screen.getByText('1 On time compliment,')).toBeOnTheScreen();
    expect(screen.getByText('5 Fair compliments')).toBeOnTheScreen();
  });
});

it.each([
  [0, '0 followers'],
  [1, '1 follower'],
  [1250, '1,250 followers'],
])('leads from the count of %i to the followers', async (followerCount, name) => {
  const onFollowersTapped = jest.fn();
  render(
    <IntlProvider locale="en">
      <ProfileAboutSection
        followerCount={followerCount}
        followingCount={1}
        onFollowersTapped={onFollowersTapped}
        onFollowingTapped={jest.fn()}
      />
    </IntlProvider>,
  );
  await user.press(screen.getByRole('link', { name }));
  expect(onFollowersTapped).toHaveBeenCalledTimes(1);
  expect(screen.queryByLabelText('Located at')).toBeNull();
});
