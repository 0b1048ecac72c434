import { render, screen, userEvent } from '@testing-library/react-native';
import { DirectSoldMRec } from './DirectSoldMRec';

test('the words of a large ad lead where its picture does', async () => {
  const imageClick = jest.fn();
  render(
    <DirectSoldMRec
      payload={{ headline: 'Keys cut while you wait' }}
      buttonClick={jest.fn()}
      imageClick={imageClick}
    />,
  );
  await userEvent.setup().press(screen.getByText('Keys cut while you wait'));
  expect(imageClick).toHaveBeenCalledTimes(1);
});
