import { useState } from 'react';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { StoreFrontOutlined } from '@/kit/core/icons/StoreFrontOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { Coupon } from '../Coupon';

export const LOGO_HEIGHT = 40;
export const LOGO_WIDTHS = { small: 96, large: 112 };

interface CompanyLogoProps {
  coupon: Coupon;
  variant?: keyof typeof LOGO_WIDTHS;
  testId?: string;
}

/** A shop front stands for a logo that is missing or doesn't load. */
export function CompanyLogo({
  coupon: { logoImg, businessName },
  variant = 'small',
  testId = 'CompanyLogo',
}: CompanyLogoProps) {
  const styles = useStyles();
  // Failed logos are kept by address, as a recycled row shows another company.
  const [failedLogo, setFailedLogo] = useState<string>();
  const width = LOGO_WIDTHS[variant];
  if (!logoImg || logoImg === failedLogo) {
    return (
      <Box cx={[styles.placeholder, { width }]} testId={`${testId}.LogoPlaceholder`}>
        <StoreFrontOutlined />
      </Box>
    );
  }
  return (
    <Image
      src={logoImg}
      alt={businessName ?? undefined}
      resizeMode="contain"
      onError={() => setFailedLogo(logoImg)}
      cx={[styles.logo, { width }]}
      testId={testId}
    />
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  logo: { height: LOGO_HEIGHT, backgroundColor: 'transparent' },
  placeholder: {
    height: LOGO_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: shape.borderRadius,
    backgroundColor: palette.common.limestone,
  },
}));
