import { render } from '@testing-library/react-native';
import { useCloseOnBackKey } from '@/kit/core/hooks/useCloseOnBackKey';
import { interrupt } from './interrupt';

function Sheet() {
  useCloseOnBackKey(true, () => {});
  return null;
}

test('each start allows one interruption, none over a sheet, and what had nothing to show takes no turn', async () => {
  const open = jest.fn(() => true);
  const { unmount } = render(<Sheet />);
  expect(await interrupt(open)).toBe(false);
  unmount();
  expect(await interrupt(() => false)).toBe(false);
  await expect(interrupt(() => Promise.reject(new Error('full')))).rejects.toThrow('full');
  expect(open).not.toHaveBeenCalled();
  expect(await Promise.all([interrupt(open), interrupt(open)])).toEqual([true, false]);
  expect(open).toHaveBeenCalledTimes(1);
});
