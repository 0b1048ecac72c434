import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';
import { ScreenHeader, type ScreenHeaderProps } from '@/kit/core/screen/ScreenHeader';
import { useTheme } from '@/kit/core/theme/useTheme';

export type CameraHeaderProps = Pick<ScreenHeaderProps, 'title' | 'leftAction' | 'rightAction' | 'cx'>;

/** Camera header in light colours, as it stands on what the camera sees. */
export function CameraHeader({
  onLayout,
  ...props
}: CameraHeaderProps & { onLayout: (event: LayoutChangeEvent) => void }) {
  const { top } = useSafeAreaInsets();
  const { alwaysLight } = useTheme().palette.common;
  return (
    <Box onLayout={onLayout} cx={{ paddingTop: top }}>
      <ScreenHeader gutter variant="secondary" TitleProps={{ cx: { color: alwaysLight } }} {...props} />
    </Box>
  );
}
