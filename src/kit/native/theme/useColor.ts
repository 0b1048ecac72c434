import { useTheme } from '@/kit/core/theme/useTheme';

export function useColor() {
  const { palette } = useTheme();
  return { colors: palette.common, shade: palette.type };
}
