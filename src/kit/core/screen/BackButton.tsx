import { useIntl } from 'react-intl';
import { OS } from '@/platform/device/os';
import { BackArrowOutlined } from '../icons/BackArrowOutlined';
import { BackArrowOutlinedLeft } from '../icons/BackArrowOutlinedLeft';
import { ChevronLeftOutlined } from '../icons/ChevronLeftOutlined';
import { ChevronLeftOutlinedLeft } from '../icons/ChevronLeftOutlinedLeft';
import { CloseOutlined } from '../icons/CloseOutlined';
import type { SvgIconProps } from '../icons/SvgIcon';
import { isNamedColor, type NamedColor } from '../theme/namedColors';
import { useTheme } from '../theme/useTheme';
import { ActionIcon, type ActionIconProps } from './ActionIcon';
import { screenMessages } from './screen.messages';

type Variant = 'left' | 'center' | 'close';

export interface BackButtonProps extends Omit<ActionIconProps, 'align' | 'aria-label' | 'children'> {
  /** Side of the header whose gutter the icon keeps to; "close" stands at the end. */
  align?: Variant;
  /** Another icon than that of `align`. */
  icon?: Variant;
  /** "inherit" is the colour of text. */
  color?: SvgIconProps['color'] | NamedColor;
  'aria-label'?: string;
}

const icons = {
  android: { left: BackArrowOutlinedLeft, center: BackArrowOutlined, close: CloseOutlined },
  ios: { left: ChevronLeftOutlinedLeft, center: ChevronLeftOutlined, close: CloseOutlined },
}[OS];

const testIdSuffix = { android: 'Android', ios: 'iOS' }[OS];

/** The phone's own back icon. It does nothing by itself. */
export function BackButton({
  align = 'left',
  icon = align,
  color = 'primary',
  testId,
  ...props
}: BackButtonProps) {
  const { formatMessage } = useIntl();
  const { common } = useTheme().palette;
  const Icon = icons[icon];
  const iconColor = isNamedColor(color) ? { htmlColor: common[color] } : { color };
  return (
    <ActionIcon
      aria-label={formatMessage(screenMessages.back)}
      leadsBack
      {...props}
      testId={testId}
      align={align === 'close' ? 'right' : align}
    >
      <Icon {...iconColor} testId={testId ? `${testId}${testIdSuffix}` : 'BackButton'} />
    </ActionIcon>
  );
}
