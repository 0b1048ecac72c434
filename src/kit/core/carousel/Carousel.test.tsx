import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { ScrollView } from 'react-native';
import { Box } from '../Box';
import { Carousel, type CarouselProps } from './Carousel';

const WIDTH = 390;

function Gallery(props: Partial<CarouselProps>) {
  const [index, setIndex] = useState(0);
  return (
    <IntlProvider locale="en">
      <Carousel
        testId="photos"
        showSlideNav
        selectedIndex={index}
        {...props}
        onSelect={(next) => {
          setIndex(next);
          props.onSelect?.(next);
        }}
      >
        <Box />
        <Box />
        <Box />
      </Carousel>
    </IntlProvider>
  );
}

const scrollTo = jest.spyOn(ScrollView.prototype ?? {}, 'scrollTo').mockImplementation();

const layOut = () =>
  fireEvent(screen.getByTestId('photos'), 'layout', { nativeEvent: { layout: { width: WIDTH } } });

const scrolledTo = (slide: number) =>
  act(() =>
    screen
      .UNSAFE_getByType(ScrollView)
      .props.onScroll({ nativeEvent: { contentOffset: { x: slide * WIDTH, y: 0 } } }),
  );

beforeEach(() => scrollTo.mockClear());

it('reports a swipe once, in order, and orders no scroll back', () => {
  const calls: string[] = [];
  render(
    <Gallery
      onScrollEnded={(index) => calls.push(`ended ${index}`)}
      onSelect={(index) => calls.push(`select ${index}`)}
      onDragEnded={(index) => calls.push(`drag ${index}`)}
    />,
  );
  layOut();
  scrolledTo(0.4);
  scrolledTo(0.7);
  scrolledTo(1);
  expect(calls).toEqual(['ended 1', 'select 1', 'drag 1']);
  expect(scrollTo).not.toHaveBeenCalled();
});

it('begins at the chosen slide, and stays there when the slides get another width', () => {
  render(<Gallery selectedIndex={2} />);
  layOut();
  expect(scrollTo.mock.calls).toEqual([[{ x: 2 * WIDTH, animated: false }]]);
  fireEvent(screen.getByTestId('photos'), 'layout', { nativeEvent: { layout: { width: 844 } } });
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * 844, animated: false });
});

it('steps round both ends with its buttons, without reporting the slides it passes', async () => {
  const onPreviousClicked = jest.fn();
  const onSelect = jest.fn();
  render(<Gallery onPreviousClicked={onPreviousClicked} onSelect={onSelect} />);
  layOut();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Previous' }));
  expect(onPreviousClicked).toHaveBeenCalledWith(2);
  expect(scrollTo).toHaveBeenCalledWith({ x: 2 * WIDTH, animated: true });

  scrolledTo(1);
  expect(onSelect).not.toHaveBeenCalled();
  scrolledTo(2);
  expect(onSelect.mock.calls).toEqual([[2]]);
});

it('goes on from the last slide to the first in a loop, by a copy that gives way to the slide itself', async () => {
  const onSelect = jest.fn();
  render(<Gallery loop selectedIndex={2} onSelect={onSelect} />);
  layOut();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Next' }));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 4 * WIDTH, animated: true });
  scrolledTo(4);
  expect(onSelect.mock.calls).toEqual([[0]]);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: WIDTH, animated: false });
});
