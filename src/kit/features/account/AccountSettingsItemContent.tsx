import type { ReactNode, Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { ListItemContent, ListItemSecondaryAction } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LabelWithBadge } from './LabelWithBadge';

export interface AccountSettingsItemContentProps {
  label: string;
  subtitle?: string;
  attention?: { dot?: boolean; flash?: boolean };
  /** At the end of the row: what a press does, in a word, or an element. */
  action?: ReactNode;
  onClick?: () => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

export function AccountSettingsItemContent({
  label,
  subtitle,
  attention,
  action,
  onClick,
  testId,
  ref,
}: AccountSettingsItemContentProps) {
  const styles = useStyles();
  const id = (suffix: string) => testId && `${testId}${suffix}`;
  const hint = typeof action === 'string' && action ? `, ${action}` : '';
  return (
    <ButtonBase
      ref={ref}
      aria-label={`${label}${subtitle ? `, ${subtitle}` : ''}${hint}`}
      onClick={onClick}
      cx={styles.row}
      testId={id('Button')}
    >
      <ListItemContent cx={styles.content} testId={id('Content')}>
        <LabelWithBadge label={label} showBadge={attention?.dot} testId={id('Label')} />
        {subtitle && (
          <Text variant="secondaryBody2" color="secondary" testId={id('Subtitle')}>
            {subtitle}
          </Text>
        )}
      </ListItemContent>
      <ListItemSecondaryAction>
        {typeof action === 'string' && action ? (
          <Text variant="primaryBody1" color="link" cx={styles.action}>
            {action}
          </Text>
        ) : (
          action
        )}
      </ListItemSecondaryAction>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  row: {
    minHeight: touchTarget + 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // Focus ring lies inside the row: the box around would cut it off.
    outlineOffset: -2,
  },
  content: { padding: spacing(2, 0) },
  action: { paddingLeft: spacing(2) },
}));
