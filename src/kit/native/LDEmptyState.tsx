import { useEffect, useEffectEvent } from 'react';
import { EmptyState } from '@/kit/core/EmptyState';
import type { IconSize, LocalSVGSource } from './icons/createLDIcon';
import { LDButton } from './LDButton';
import { LDSVG } from './LDSVG';
import type { TextColor } from './theme/textColors';

export interface LDEmptyStateProps {
  title?: string;
  subtitle?: string;
  icon?: LocalSVGSource;
  /** Icon size in place of the icon's own. */
  iconSize?: IconSize;
  iconTint?: TextColor;
  /** Button, shown only with both title and handler. */
  buttonTitle?: string;
  buttonHandler?: () => void;
  buttonLoading?: boolean;
  baseTestID?: string;
  /** Called once, when the empty state appears. */
  onShow?: () => void;
}

/** Stands where a list has no rows, or a permission is missing. */
export function LDEmptyState({
  title,
  subtitle,
  icon,
  iconSize,
  iconTint,
  buttonTitle,
  buttonHandler,
  buttonLoading,
  baseTestID = 'ucl',
  onShow,
}: LDEmptyStateProps) {
  const testID = `${baseTestID}.empty-state`;
  const show = useEffectEvent(() => onShow?.());
  useEffect(() => show(), []);
  return (
    <EmptyState
      icon={icon && <LDSVG localSVG={{ ...icon, size: iconSize ?? icon.size }} tint={iconTint} />}
      title={title}
      description={subtitle}
      actions={
        buttonTitle &&
        buttonHandler && (
          <LDButton
            title={buttonTitle}
            loading={buttonLoading}
            onClick={buttonHandler}
            baseTestID={`${testID}.button`}
          />
        )
      }
      testId={testID}
    />
  );
}
