import { renderHook } from '@testing-library/react-native';
import { cx } from './cx';
import { makeStyles } from './makeStyles';
import { lightTheme } from './theme';

const { spacing } = lightTheme;

it('applies entries in order, nested lists included, and passes over what does not apply', () => {
  const root = { color: 'red', width: 1, height: 1 };
  const value = cx([root, false, null, [{ width: 2 }, [{ height: 3 }]], undefined, { color: 'blue' }]);
  expect(value).toEqual({ color: 'blue', width: 2, height: 3 });
});

it('lets a later margin or padding win over an earlier one, however each is written', () => {
  const useStyles = makeStyles(() => ({
    root: { padding: spacing(1, 2), marginHorizontal: 4 },
    flat: { padding: 0, margin: spacing(0, 'auto') },
  }));
  const { result } = renderHook(() => useStyles());
  expect(cx([result.current.root, result.current.flat])).toEqual({
    paddingTop: 0,
    paddingRight: 0,
    paddingBottom: 0,
    paddingLeft: 0,
    marginTop: 0,
    marginRight: 'auto',
    marginBottom: 0,
    marginLeft: 'auto',
  });
  expect(cx([result.current.flat, { paddingHorizontal: 8 }])).toMatchObject({
    paddingTop: 0,
    paddingRight: 8,
    paddingLeft: 8,
  });
});

it('works out entries with functions from the props, and everything else once for all callers', () => {
  const factory = jest.fn(() => ({
    fixed: { flex: 1 },
    round: {
      width: ({ size }: { size: number }) => size,
      borderRadius: ({ size }: { size: number }) => size / 2,
    },
  }));
  const useStyles = makeStyles(factory);
  const small = renderHook(() => useStyles({ size: 24 })).result.current;
  const large = renderHook(() => useStyles({ size: 64 })).result.current;
  expect([small.round, large.round]).toEqual([
    { width: 24, borderRadius: 12 },
    { width: 64, borderRadius: 32 },
  ]);
  expect(small.fixed).toBe(large.fixed);
  expect(factory).toHaveBeenCalledTimes(1);
});
