import { fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { ChatItemDetail, type ChatItemDetailProps } from './ChatItemDetail';

const onSeeItemDetails = jest.fn();
const images = ['Front', 'Side', 'Back'].map((alt) => ({ src: `https://lindora.test/${alt}.jpg`, alt }));

const open = (props: Partial<ChatItemDetailProps> = {}) =>
  render(
    <IntlProvider locale="en">
      <ChatItemDetail
        images={images}
        title="Oak table"
        price="120.00"
        onSeeItemDetails={onSeeItemDetails}
        testId="detail"
        {...props}
      />
    </IntlProvider>,
  );

it('shows the photo whose thumbnail was pressed', () => {
  open();
  screen.getByText('$120');
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.getByTestId('detailSlideImage')).toHaveProp('accessibilityLabel', 'Back');
  fireEvent.press(screen.getByTestId('detailSlideImage'));
  expect(onSeeItemDetails).toHaveBeenCalledTimes(1);
});

it('leads nowhere once the item is gone', () => {
  open({ itemRemoved: true, callForDetails: true });
  screen.getByText('Item removed');
  screen.getByText('Call for details');
  expect(screen.queryByRole('button')).toBeNull();
});
