import { BackButton, type BackButtonProps } from '@/kit/core/screen/BackButton';
import { ScreenHeader, type ScreenHeaderProps } from '@/kit/core/screen/ScreenHeader';
import { LDNavigation } from '@/navigation/LDNavigation';

interface TitledHeaderProps extends Omit<ScreenHeaderProps, 'align' | 'gutter' | 'leftAction' | 'variant'> {
  /** What logs the press, or asks before it leads away, hands over its own way back. */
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
