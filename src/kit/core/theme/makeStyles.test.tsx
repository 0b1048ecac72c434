import { renderHook } from '@testing-library/react-native';
import { cx } from './cx';
import { makeStyles } from './makeStyles';
import { lightTheme } from './theme';

const { spacing, palette } = lightTheme;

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

const luminance = (hex: string) => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

const contrast = (one: string, other: string) => {
  const [light = 0, dark = 0] = [luminance(one), luminance(other)].sort((a, b) => b - a);
  return (light + 0.05) / (dark + 0.05);
};

const { common } = palette;

it.each([
  ['text', palette.text.primary, palette.background.default],
  ['hints on tinted ground', palette.text.hint, common.quartz],
  ['labels of disabled buttons', palette.text.disabled, palette.background.disabled],
  ['links on tinted ground', palette.text.link, common.quartz],
  ['primary buttons', palette.primary.contrastText, palette.primary.main],
  ['brand labels on black', common.rorazodOrura, common.black],
  ['errors', palette.error.main, palette.background.default],
  ['success', palette.success.contrastText, palette.success.main],
  ['info', palette.info.contrastText, palette.info.main],
  ['warnings', palette.warning.contrastText, palette.warning.main],
  ['attention', common.alwaysDark, common.larchYellow],
  ['premium buttons', common.alwaysLight, common.premiumButton],
  ['early access', common.alwaysLight, common.lupine],
  ['premium offers', common.premiumPinkText, common.premiumPinkBackground],
  ['premium banners', common.premiumPurpleText, common.premiumBannerPressed],
])('keeps %s readable', (_what, text, ground) => {
  expect(contrast(text, ground)).toBeGreaterThanOrEqual(4.5);
});
