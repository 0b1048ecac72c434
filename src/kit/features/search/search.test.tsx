import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { Dimensions, Text } from 'react-native';
import {
  ModularFeedModuleGridContainer,
  type ModularFeedModuleGridContainerProps,
} from './ModularFeedModuleGridContainer';
import { SaveSearchAlertBar } from './SaveSearchAlertBar';

const show = (element: ReactElement) => {
  render(<IntlProvider locale="en">{element}</IntlProvider>);
  return userEvent.setup();
};

describe('a module of a search', () => {
  const onSeeMoreClick = jest.fn();
  const seeMore = 'See more items returned by your search of oak';
  const setWidth = (width: number) =>
    act(() => Dimensions.set({ window: { width, height: 800, scale: 1, fontScale: 1 } }));
  const showModule = (props: Partial<ModularFeedModuleGridContainerProps>) =>
    show(
      <ModularFeedModuleGridContainer
        title="Oak"
        subTitle="Near you"
        seeMoreCtaEnabled
        onSeeMoreClick={onSeeMoreClick}
        {...props}
      >
        <Text>Table</Text>
      </ModularFeedModuleGridContainer>,
    );

  it.each([
    ['a phone', 390, [`Oak Near you ${seeMore}`, seeMore]],
    ['a wide window', 1280, ['Oak', seeMore]],
  ])('leads to the whole search on %s', async (_, width, names) => {
    setWidth(width);
    const actionPath = '/search?query=oak=table';
    const user = showModule({ actionPath });
    const links = screen.getAllByRole('link');
    expect(links).toHaveLength(names.length);
    for (const name of names) await user.press(screen.getByRole('link', { name }));
    expect(onSeeMoreClick.mock.calls).toEqual(names.map(() => [actionPath]));
    onSeeMoreClick.mockClear();
  });

  it('has no links without an address, and no subtitle without a title', () => {
    setWidth(390);
    showModule({ title: '' });
    expect(screen.queryByRole('link')).not.toBeOnTheScreen();
    expect(screen.queryByText('Near you')).not.toBeOnTheScreen();
    expect(screen.getByText('Table')).toBeOnTheScreen();
  });
});

describe('the bar that saves a search', () => {
  const description = { enabled: 'We tell you.', disabled: 'Shall we tell you?' };
  const control = () => screen.getByRole('switch', { name: 'Save this search' });

  it('asks for the other position and shows the one it is given', async () => {
    const onToggle = jest.fn();
    const user = show(
      <SaveSearchAlertBar alertEnabled={false} description={description} onToggle={onToggle} />,
    );
    await user.press(control());
    expect(onToggle).toHaveBeenCalledWith(true);
    expect(control()).not.toBeChecked();
    expect(screen.getByText('Shall we tell you?')).toBeOnTheScreen();
  });

  it('can stand on and be out of reach', async () => {
    const onToggle = jest.fn();
    const user = show(
      <SaveSearchAlertBar alertEnabled disabled description={description} onToggle={onToggle} />,
    );
    await user.press(control());
    expect(onToggle).not.toHaveBeenCalled();
    expect(control()).toBeChecked();
    expect(control()).toBeDisabled();
    expect(screen.getByText('Search alert set!')).toBeOnTheScreen();
  });
});
