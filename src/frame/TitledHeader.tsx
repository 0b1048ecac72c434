import { BackButton, type BackButtonProps } from '@/kit/core/screen/BackButton';
import { ScreenHeader, type ScreenHeaderProps } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';

interface TitledHeaderProps extends Omit<ScreenHeaderProps, 'align' | 'gutter' | 'leftAction' | 'variant'> {
  /** Replaces the usual way back, for screens that log the press or ask before leaving. */
  goBack?: () => void;
  BackButtonProps?: Omit<BackButtonProps, 'align' | 'onClick'>;
}

/** The header of most screens: a small title in the middle, and the way back. */
export const TitledHeader = ({
  goBack = () => void LDNavigation.goBack(),
  BackButtonProps,
  ...props
}: TitledHeaderProps) => (
  <ScreenHeader
    {...props}
    gutter
    variant="secondary"
    align="center"
    leftAction={<BackButton {...BackButtonProps} onClick={goBack} />}
  />
);
