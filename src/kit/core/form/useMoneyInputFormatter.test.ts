import { act, renderHook } from '@testing-library/react-native';
import { useMoneyInputFormatter } from './useMoneyInputFormatter';

it('keeps the caret behind the typed digit when a separator appears', () => {
  const { result } = renderHook(() => useMoneyInputFormatter('$123'));
  const place = (caret: number) =>
    act(() =>
      result.current.onMoneySelectionChange({ nativeEvent: { selection: { start: caret, end: caret } } }),
    );

  place(2);
  act(() => result.current.onMoneyChange('$1923'));
  expect(result.current).toMatchObject({
    moneyText: '$1,923',
    rawMoney: 1923,
    moneySelection: { start: 4, end: 4 },
  });

  act(() => result.current.onMoneyChange(''));
  expect(result.current).toMatchObject({ moneyText: '', rawMoney: undefined });
});
