import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { AvatarEmployer } from '@/kit/core/icons/AvatarEmployer';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface EmployerLogoProps {
  src?: string;
  size: number;
  /** Without it screen readers pass over the logo: the employer's name stands beside it. */
  alt?: string;
  testId?: string;
}

/** The logo of who offers a job, or a figure for those without one. */
export function EmployerLogo({ src, size, alt, testId }: EmployerLogoProps) {
  const styles = useStyles();
  const box = { width: size, height: size };
  return (
    <Box cx={[styles.root, box]} testId={testId}>
      {src ? (
        <Image src={src} alt={alt} resizeMode="contain" cx={box} testId={testId && `${testId}Image`} />
      ) : (
        <AvatarEmployer cx={box} titleAccess={alt} testId={testId && `${testId}AvatarEmployer`} />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  root: {
    overflow: 'hidden',
    borderRadius: shape.borderRadiusSmall,
    backgroundColor: palette.common.quartz,
  },
}));
