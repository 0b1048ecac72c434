import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { browserTab } from '@/platform/other-apps/browserTab';
import { linking } from '@/platform/other-apps/linking';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { LDNavigation, SKIP_PATH } from './LDNavigation';
import { createAddressBook } from './links/AddressBook';
import { navigationRef } from './navigationRef';
import { generateAuthPathHandler, generatePathHandler } from './pathHandler';
import type { NavigationPayload } from './router/types';
import { LDNavigableRoute } from './routes/LDNavigableRoute';
import { useRouteParams } from './useRouteParams';

jest.mock('@/platform/bundle/buildConfig', () => ({ Config: { WEBSITE: 'https://www.lindora.test' } }));

const Root = createStackNavigator();
const Report = createStackNavigator();

function Page() {
  const { text } = useRouteParams<{ text: string }>();
  return <Text>{text ?? 'page'}</Text>;
}

const ReportStack = () => (
  <Report.Navigator>
    <Report.Screen name="/report/reasons" component={Page} />
    <Report.Screen name="/report/submit" component={Page} />
  </Report.Navigator>
);

const addresses = createAddressBook('RootBottomTab', {
  RootBottomTab: { path: '' },
  Item: { path: 'item/:id', query: ['tab'] },
});

const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const top = () => navigationRef.getCurrentRoute();
const move = (action: () => unknown) => act(async () => void action());
const untilFree = () => act(async () => jest.advanceTimersByTime(300));

beforeEach(async () => {
  jest.useFakeTimers();
  store.dispatch(logout());
  LDNavigation.start(addresses);
  for (const route of ['/a', '/b', '/report/submit'])
    LDNavigation.addRoute(route, generatePathHandler(route));
  LDNavigation.addRoute(LDNavigableRoute.AuthLanding, generatePathHandler(LDNavigableRoute.AuthLanding));
  LDNavigation.addRoute('/guarded', generateAuthPathHandler('/guarded'));
  LDNavigation.addScheme('https', ['actionpaths']);
  LDNavigation.addActionPath('a/:text/b', ['/a', '/b']);
  LDNavigation.addActionPath('item/:id', [SKIP_PATH]);
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Root.Navigator>
        {['RootBottomTab', '/a', '/b', '/guarded', 'Item', 'WebView', '/auth'].map((name) => (
          <Root.Screen key={name} name={name} component={Page} />
        ))}
        <Root.Screen name="/report" component={ReportStack} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await untilFree();
});

afterEach(async () => {
  await untilFree();
  jest.useRealTimers();
});

it('runs one move at a time and the waiting ones in their order', async () => {
  await move(() => {
    LDNavigation.navigateToRoute('/a');
    LDNavigation.navigateToRoute('/b');
    LDNavigation.performWhenAvailable(() => LDNavigation.navigateToRoute('/b'));
    LDNavigation.performWhenAvailable(() => LDNavigation.goBack());
  });
  expect(routes()).toEqual(['RootBottomTab', '/a']);
  await untilFree();
  expect(routes()).toEqual(['RootBottomTab', '/a', '/b']);
  await untilFree();
  expect(routes()).toEqual(['RootBottomTab', '/a']);
});

it('lets a move follow the one whose token it holds', async () => {
  await move(() => LDNavigation.navigateToRoute('/a'));
  await untilFree();
  await move(() =>
    LDNavigation.goBack((lockContext) => LDNavigation.navigateToRoute('/b', {}, { lockContext })),
  );
  expect(routes()).toEqual(['RootBottomTab', '/b']);
});

it('keeps moves that are asked for before the app is drawn', async () => {
  screen.unmount();
  LDNavigation.navigateToRoute('/b');
  render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="RootBottomTab" component={Page} />
        <Root.Screen name="/b" component={Page} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await untilFree();
  expect(routes()).toEqual(['RootBottomTab', '/b']);
});

it('opens a nested screen through its stack, and directly once that is open', async () => {
  await move(() => LDNavigation.navigateToRoute('/report/submit', { text: 'first' }));
  expect(screen.getByText('first')).toBeOnTheScreen();
  await untilFree();
  await move(() => LDNavigation.navigateToRoute('/report/submit', { text: 'second' }));
  expect(screen.getByText('second')).toBeOnTheScreen();
  expect(routes()).toEqual(['RootBottomTab', '/report']);
});

it('opens only the screens of a path that are missing', async () => {
  await move(() => LDNavigation.navigateToActionPath('a/hello/b'));
  expect(routes()).toEqual(['RootBottomTab', '/a', '/b']);
  await untilFree();
  await move(() => LDNavigation.goBack());
  await untilFree();
  await move(() => LDNavigation.navigateToActionPath('/a/hello/b/'));
  expect(routes()).toEqual(['RootBottomTab', '/a', '/b']);
});

it('shows the same screen anew for other parameters', async () => {
  await move(() => LDNavigation.navigateToRoute('/a', {}));
  await untilFree();
  await move(() => LDNavigation.navigateToRoute('/a', { text: 'another' }));
  expect(screen.getByText('another')).toBeOnTheScreen();
});

it('asks for the sign-in and resumes the refused move afterwards', async () => {
  await move(() => LDNavigation.navigateToRoute('/guarded', { text: 'mine' }));
  expect(top()?.name).toBe('/auth');
  const params = top()?.params as { params: NavigationPayload };
  const refused = params.params.details.metaData.redirectedFrom;
  expect(refused?.route).toBe('/guarded');

  store.dispatch(login({ jwtToken: 'j', refreshToken: 'r', djangoToken: 'd' }));
  await untilFree();
  await move(() =>
    LDNavigation.popRootNavigator((lockContext) => {
      if (refused)
        LDNavigation.navigateToURL(refused.payload.details.url, refused.payload.props, { lockContext });
    }),
  );
  expect(routes()).toEqual(['RootBottomTab', '/guarded']);
  expect(screen.getByText('mine')).toBeOnTheScreen();
});

it('closes root screens even above one of the same name', async () => {
  await move(() => LDNavigation.navigateToRoute('/a', { text: '1' }));
  await untilFree();
  await move(() => LDNavigation.navigateToRoute('/a', { text: '2' }, { navMethodOverride: 'push' }));
  await untilFree();
  await move(() => LDNavigation.popRootNavigator());
  expect(screen.getByText('1')).toBeOnTheScreen();
  await untilFree();
  await move(() => LDNavigation.popRootNavigator(undefined, 5));
  expect(routes()).toEqual(['RootBottomTab']);
});

describe('addresses', () => {
  it.each([
    ['item/5?tab=photos&title=Fake', { name: 'Item', params: { id: '5', tab: 'photos' } }],
    ['https://lindora.test/item/5', { name: 'Item', params: { id: '5' } }],
    [
      'about/us?x=1',
      { name: 'WebView', params: { url: 'https://www.lindora.test/about/us?x=1&flavour=app' } },
    ],
    ['https://else.where/item/5', { name: 'WebView', params: { url: 'https://else.where/item/5' } }],
    [
      'https://lindora.test@else.where/item/5',
      { name: 'WebView', params: { url: 'https://lindora.test@else.where/item/5' } },
    ],
  ])('%s', async (address, expected) => {
    await move(() => LDNavigation.navigateToActionPath(address));
    expect(top()).toMatchObject(expected);
    expect(top()?.params).not.toHaveProperty('title', 'Fake');
  });

  it('leaves links alone that the container has opened itself', async () => {
    await move(() => LDNavigation.navigateToActionPath('item/5', { isDeepLink: true }));
    expect(routes()).toEqual(['RootBottomTab']);
  });
});

it('opens pages that need a browser in one, though Android hands links of the website to the app', async () => {
  const tab = jest.spyOn(browserTab, 'open').mockImplementation(() => new Promise(() => undefined));
  jest.spyOn(linking, 'open').mockImplementation(LDNavigation.navigateToActionPath);
  await move(() => LDNavigation.navigateToActionPath('payments/identity/kyc4/'));
  await untilFree();
  expect(tab.mock.calls).toEqual([['https://www.lindora.test/payments/identity/kyc4/?flavour=app']]);
  await move(() => LDNavigation.navigateToRoute('/a'));
  expect(routes()).toEqual(['RootBottomTab', '/a']);
});
