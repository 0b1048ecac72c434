import { ButtonBase } from '@/kit/core/ButtonBase';
import { useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { LocalSVGSource } from '@/kit/native/icons/createLDIcon';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDNavigation } from '@/navigation/LDNavigation';

export interface ActionSheetOptions {
  /** Labels of the choices, the cancel button's last. */
  options: string[];
  /** Icons, one for each label. */
  icons?: LocalSVGSource[];
  /** Index of the cancel button, also reported when the sheet is closed without a choice. */
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
  title?: string;
}

/** A list of choices. The callback runs once, when the sheet is gone and the router is free. */
export function useActionSheet() {
  const { show: showSheet, hide } = useBottomSheetModal();

  function show(
    { options, icons, cancelButtonIndex, ...look }: ActionSheetOptions,
    callback: (index: number) => void,
  ) {
    if (icons && icons.length !== options.length) throw new Error('options must have matching icons');
    let choice = cancelButtonIndex;

    showSheet({
      name: '',
      isMenu: true,
      BottomSheetProps: {
        'aria-label': look.title,
        onClose: () => {
          const index = choice;
          if (index !== undefined) LDNavigation.performWhenAvailable(() => callback(index));
        },
      },
      content: () => (
        <>
          {look.title && (
            <Text variant="h4" component="h2">
              {look.title}
            </Text>
          )}
          {options.map((label, index) => (
            <Choice
              key={label}
              label={label}
              icon={icons?.[index]}
              isDestructive={index === look.destructiveButtonIndex}
              onClick={() => {
                choice = index;
                hide();
              }}
            />
          ))}
        </>
      ),
    });
  }

  return { show };
}

interface ChoiceProps {
  label: string;
  icon?: LocalSVGSource;
  isDestructive: boolean;
  onClick: () => void;
}

function Choice({ label, icon, isDestructive, onClick }: ChoiceProps) {
  const styles = useStyles();
  return (
    <ButtonBase cx={styles.choice} onClick={onClick}>
      {icon && <LDSVG localSVG={icon} tint="primary" />}
      <Text color={isDestructive ? 'error' : 'primary'}>{label}</Text>
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  choice: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
}));
