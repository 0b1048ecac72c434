import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { LDUCLAnalyticsController } from '@/analytics/LDUCLAnalyticsController';
import { LDButton } from './LDButton';
import { LDClickableOpacity } from './LDClickableOpacity';
import { LDFlex } from './LDFlex';
import { LDScreenProvider } from './LDScreenProvider';
import { LDText } from './LDText';

const name = 'Ann';

let log: unknown[] = [];
const happen = (what: string) => () => {
  log.push(what);
};

beforeEach(() => {
  log = [];
  jest.useFakeTimers();
  for (const operation of ['trackLDClickableEvent', 'trackLDButtonEvent'] as const) {
    jest
      .spyOn(LDUCLAnalyticsController, operation)
      .mockImplementation(({ screenName, actionType, testID }) => {
        log.push([screenName, actionType, testID]);
      });
  }
});
afterEach(() => jest.useRealTimers());

const renderOnScreen = (children: ReactNode) =>
  render(
    <IntlProvider locale="en">
      <LDScreenProvider screenName="Inbox">{children}</LDScreenProvider>
    </IntlProvider>,
  );
const button = () => screen.getByRole('button', { name });
const nextFrame = () => act(() => jest.advanceTimersByTime(20));

it('logs a press with its screen, and acts after that', () => {
  renderOnScreen(
    <LDClickableOpacity baseTestID="row" onClick={happen('opened')} onLongClick={happen('selected')}>
      <LDText>{name}</LDText>
    </LDClickableOpacity>,
  );
  fireEvent.press(button());
  fireEvent(button(), 'longPress');
  expect(log).toEqual([
    ['Inbox', 'Click', 'row.touchable-opacity'],
    'opened',
    ['Inbox', 'LongClick', 'row.touchable-opacity'],
    'selected',
  ]);
});

it('makes a box a button where it is given something to do', () => {
  renderOnScreen(
    <LDFlex testID="card" touchUpInsideHandler={happen('opened')}>
      <LDText>{name}</LDText>
    </LDFlex>,
  );
  fireEvent.press(button());
  expect(log).toEqual([['Inbox', 'Click', 'card'], 'opened']);
});

it('leaves the controls in an area to screen readers', () => {
  renderOnScreen(
    <LDClickableOpacity childrenAreAccessible accessibilityLabel="Form" onClick={happen('keyboard hidden')}>
      <LDClickableOpacity onClick={happen('opened')}>
        <LDText>{name}</LDText>
      </LDClickableOpacity>
    </LDClickableOpacity>,
  );
  expect(screen.getAllByRole('button')).toEqual([button()]);
});

it('draws a button’s press before the work begins, and takes a double tap for one', () => {
  renderOnScreen(<LDButton title={name} baseTestID="call" onClick={happen('called')} />);
  fireEvent.press(button());
  fireEvent.press(button());
  expect(log).toEqual([['Inbox', 'Click', 'call']]);
  nextFrame();
  expect(log).toEqual([['Inbox', 'Click', 'call'], 'called']);
});

it.each([
  ['busy', { loading: true }, 0],
  ['switched off', { disabled: true }, 0],
  ['only drawn as switched off', { buttonType: 'disabled' as const }, 1],
])('counts presses on a button that is %s', (_what, props, presses) => {
  const onClick = jest.fn();
  renderOnScreen(<LDButton title={name} onClick={onClick} {...props} />);
  fireEvent.press(button());
  nextFrame();
  expect(onClick).toHaveBeenCalledTimes(presses);
  expect(log).toHaveLength(presses);
});
