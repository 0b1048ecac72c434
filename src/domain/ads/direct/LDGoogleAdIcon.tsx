import { useEffect, useState } from 'react';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { isNamedColor } from '@/kit/core/theme/namedColors';
import { useTheme } from '@/kit/core/theme/useTheme';

interface LDGoogleAdIconProps {
  /** Icon and colour by the names that the ad brings; unknown ones draw nothing, or the usual colour. */
  iconVariant: string;
  iconColor?: string;
  testId?: string;
}

/** One of the app's icons, chosen by an advertiser. */
export function LDGoogleAdIcon({ iconVariant, iconColor, testId }: LDGoogleAdIconProps) {
  const { common } = useTheme().palette;
  const [icon, setIcon] = useState<{ Icon?: SvgIconComponent }>({});
  useEffect(() => {
    import('@/kit/core/icons/findIcon').then(
      ({ findIcon }) => setIcon({ Icon: findIcon(iconVariant) }),
      () => undefined,
    );
  }, [iconVariant]);

  const { Icon } = icon;
  if (!Icon) return null;
  const color = iconColor && isNamedColor(iconColor) ? common[iconColor] : undefined;
  return <Icon color={color ? undefined : 'primary'} htmlColor={color} testId={testId} />;
}
