import type { ReactElement, ReactNode, Ref } from 'react';
import { useWindowDimensions, type ViewInstance } from 'react-native';
import { LDNavigation } from '@/navigation/LDNavigation';
import { Badge } from '../Badge';
import { Box } from '../Box';
import { Button } from '../Button';
import { IconButton } from '../IconButton';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { useTheme } from '../theme/useTheme';
import { BackButton, type BackButtonProps } from './BackButton';
import { useComponentSize } from './useComponentSize';

interface NavigationBarAction {
  label: string;
  onClick: () => void;
  icon?: ReactElement;
  isBadged?: boolean;
}

export interface NavigationBarProps {
  /** Title of the bar. */
  children?: ReactNode;
  centerChildren?: boolean;
  actions?: readonly NavigationBarAction[];
  includeBackButton?: boolean;
  /** Called before the bar goes back. */
  onBackClick?: () => void;
  backButtonColor?: BackButtonProps['color'];
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** A header row. Its title stands in the middle if it fits there, or else beside the back button. */
export function NavigationBar({
  children,
  centerChildren = true,
  actions = [],
  includeBackButton = true,
  onBackClick,
  backButtonColor,
  cx,
  testId,
  ref,
}: NavigationBarProps) {
  const styles = useStyles();
  const title = useComponentSize();
  const backButton = useComponentSize();
  const actionRow = useComponentSize();
  const sides = [...(includeBackButton ? [backButton] : []), ...(actions.length > 0 ? [actionRow] : [])].map(
    ({ size }) => size.width,
  );
  const freeHalf = useFreeHalf(title.size.width);
  const isPlaceKnown =
    !centerChildren || sides.length === 0 || [title.size.width, ...sides].every((width) => width > 0);
  const isCentred = centerChildren && isPlaceKnown && sides.every((width) => width < freeHalf);
  const id = (suffix: string) => testId && `${testId}${suffix}`;

  return (
    <Box ref={ref} testId={testId} cx={[styles.root, cx]}>
      {centerChildren && (
        <Box
          aria-hidden={!isCentred}
          pointerEvents={isCentred ? 'box-none' : 'none'}
          cx={[styles.centre, !isCentred && styles.unseen]}
          testId={id('.CenteredChildrenContainer')}
        >
          <Box onLayout={title.onLayout} testId={id('.CenteredChildren')}>
            {children}
          </Box>
        </Box>
      )}
      {includeBackButton && (
        <Box onLayout={backButton.onLayout} testId={id('.BackButtonContainer')}>
          <BackButton
            color={backButtonColor}
            onClick={() => {
              onBackClick?.();
              LDNavigation.goBack();
            }}
            testId={id('BackButton')}
          />
        </Box>
      )}
      <Box cx={styles.left} testId={id('.NonCenteredChildrenContainer')}>
        {isPlaceKnown && !isCentred && <Box testId={id('.NonCenteredChildren')}>{children}</Box>}
      </Box>
      {actions.length > 0 && (
        <Box onLayout={actionRow.onLayout} cx={styles.actions} testId={id('.ActionsContainer')}>
          {actions.map((action) => (
            <Action key={action.label} {...action} />
          ))}
        </Box>
      )}
    </Box>
  );
}

/** Room that a centred title leaves at each side. */
function useFreeHalf(titleWidth: number): number {
  const { width } = useWindowDimensions();
  return (width - useTheme().spacing(4) - titleWidth) / 2;
}

function Action({ label, onClick, icon, isBadged }: NavigationBarAction) {
  if (!icon) {
    return (
      <Button variant="flat" onClick={onClick}>
        {label}
      </Button>
    );
  }
  const button = (
    <IconButton aria-label={label} onClick={onClick}>
      {icon}
    </IconButton>
  );
  return isBadged ? (
    <Badge offsetX={8} offsetY={8}>
      {button}
    </Badge>
  ) : (
    button
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: spacing(2) },
  centre: {
    position: 'absolute',
    left: spacing(1),
    right: spacing(1),
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  unseen: { opacity: 0 },
  left: { flex: 1, paddingRight: spacing(1) },
  actions: { flexDirection: 'row', alignItems: 'center' },
}));
