import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useRef } from 'react';
import { ScrollAwayProvider, type ScrollableList, useScrollAwayContext } from './ScrollAwayProvider';
import { useSetScrollAwayScrollViewRef } from './useSetScrollAwayScrollViewRef';

const Stack = createStackNavigator();

const scrollToOffset = jest.fn();
let header: ReturnType<typeof useScrollAwayContext>;

function List() {
  header = useScrollAwayContext();
  useSetScrollAwayScrollViewRef(useRef<ScrollableList>({ scrollToOffset }));
  return null;
}

/** A header of 120, of which 50 stay. */
const Page = () => (
  <ScrollAwayProvider estimatedHeaderHeight={120} estimatedStickyHeight={50}>
    <List />
  </ScrollAwayProvider>
);

const scrollTo = (y: number) => {
  const nativeEvent = {
    contentOffset: { x: 0, y },
    contentSize: { height: 2000 },
    layoutMeasurement: { height: 800 },
  };
  header.onScroll({ nativeEvent } as Parameters<typeof header.onScroll>[0]);
};

const rest = () => act(() => jest.advanceTimersByTime(1000));

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
afterEach(() => jest.useRealTimers());

test('the header leaves with the content and returns on the way back', () => {
  scrollTo(30);
  expect(header.translateY.get()).toBe(-30);
  rest();
  expect(header.translateY.get()).toBe(-30);
  scrollTo(500);
  expect(header.translateY.get()).toBe(-70);
  expect(header.autoHide.get()).toBe(true);
  scrollTo(480);
  expect(header.translateY.get()).toBe(-50);
  expect(header.autoHide.get()).toBe(true);
  scrollTo(430);
  expect(header.autoHide.get()).toBe(false);
});

test.each([
  [-50, -70],
  [-20, 0],
])('left at %d it goes on to %d', (left, end) => {
  scrollTo(500);
  scrollTo(500 + -70 - left);
  expect(header.translateY.get()).toBe(left);
  rest();
  expect(header.translateY.get()).toBe(end);
});

test('a list that springs back at its end doesn’t bring the header', () => {
  scrollTo(1200);
  scrollTo(1260);
  scrollTo(1200);
  expect(header.autoHide.get()).toBe(true);
});

test('sent away at the top, the header takes the content along', () => {
  header.collapseHeader();
  expect(header.translateY.get()).toBe(0);
  expect(scrollToOffset).toHaveBeenCalledWith({ offset: 70, animated: true });
});
