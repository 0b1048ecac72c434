import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { Screen, type ScreenProps } from '@/frame/Screen';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';

interface DevSettingsScreenProps extends Pick<ScreenProps, 'disableKeyboardAvoidance'> {
  title: ReactNode;
  rightAction?: ReactNode;
  /** Stands below the title and stays there while the content scrolls. */
  headerContent?: ReactNode;
  /** The back button's action; by default the screen before is shown again. */
  onBack?: () => void;
  /** Test id, with which the back button's begins; by default the route's name. */
  testId?: string;
  children: ReactNode;
}

/** The frame of every screen that the developers' menu opens. */
export function DevSettingsScreen({
  title,
  rightAction,
  headerContent,
  onBack,
  testId,
  disableKeyboardAvoidance,
  children,
}: DevSettingsScreenProps) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { name } = useRoute();
  return (
    <Screen
      name={name}
      variant="modal"
      StatusBarProps={null}
      disableKeyboardAvoidance={disableKeyboardAvoidance}
    >
      <ScreenHeader
        gutter
        align="center"
        variant="secondary"
        title={title}
        leftAction={
          <BackButton
            testId={`${testId ?? name}.BackButton`}
            onClick={onBack ?? (() => navigation.goBack())}
          />
        }
        rightAction={rightAction}
      >
        {headerContent}
      </ScreenHeader>
      {children}
    </Screen>
  );
}
