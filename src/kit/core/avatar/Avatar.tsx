import { type Ref, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Image } from '@/platform/photos/Image';
import { Box } from '../Box';
import type { SvgIconComponent } from '../icons/createSvgIcon';
import { SkeletonAvatar } from '../Skeleton';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import {
  EmployerAvatar,
  SmallAvatar,
  SmallAvatarOutlined,
  StoreAvatar,
  Avatar as UserAvatar,
} from './avatarArt';

export type AvatarVariant = 'user' | 'userSmall' | 'userSmallOutlined' | 'shop' | 'employer';

export interface AvatarProps {
  size?: number;
  src?: string | null;
  /** Whose picture it is; leave it out where the name stands beside it. */
  alt?: string;
  variant?: AvatarVariant;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const placeholders: Record<AvatarVariant, SvgIconComponent> = {
  user: UserAvatar,
  userSmall: SmallAvatar,
  userSmallOutlined: SmallAvatarOutlined,
  shop: StoreAvatar,
  employer: EmployerAvatar,
};

/** The round picture of a person or business; a drawing of its kind stands in where there is none. */
export function Avatar({ size = 48, src, alt, variant = 'user', cx, testId, ref }: AvatarProps) {
  const styles = useStyles();
  // Loading outcome, kept with the picture's address: another picture starts anew.
  const [outcome, setOutcome] = useState<{ src: string; hasLoaded: boolean }>();
  const known = outcome?.src === src ? outcome : undefined;
  const Placeholder = placeholders[variant];
  const circle = { width: size, height: size, borderRadius: size / 2 };
  const hasPicture = Boolean(src) && known?.hasLoaded !== false;
  return (
    <Box ref={ref} testId={testId} cx={[styles.root, styles[variant], circle, cx]}>
      {!hasPicture && (
        <Placeholder
          titleAccess={alt}
          cx={{ width: size, height: size }}
          testId={testId && `${testId}-${variant}`}
        />
      )}
      {hasPicture && !known && <SkeletonAvatar size={size} />}
      {hasPicture && src && (
        <Image
          source={src}
          alt={alt}
          style={[styles.picture, circle]}
          onLoad={() => setOutcome({ src, hasLoaded: true })}
          onError={() => setOutcome({ src, hasLoaded: false })}
          testID={testId && `${testId}-image`}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  root: { overflow: 'hidden', flexShrink: 0 },
  user: { backgroundColor: palette.common.limestone },
  userSmall: {},
  userSmallOutlined: {},
  shop: {
    backgroundColor: palette.common.alwaysLight,
    borderWidth: 1,
    borderColor: palette.common.limestone,
  },
  employer: { backgroundColor: palette.common.quartz },
  picture: { position: 'absolute' },
}));
