import { type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { Screen } from '@/frame/Screen';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';

interface DevSettingsScreenProps {
  title: string;
  children: ReactNode;
}

/** The frame of every screen that the developers' menu opens. */
export function DevSettingsScreen({ title, children }: DevSettingsScreenProps) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { name } = useRoute();
  return (
    <Screen name={name} variant="modal" StatusBarProps={null}>
      <ScreenHeader
        gutter
        align="center"
        variant="secondary"
        title={title}
        leftAction={<BackButton testId={`${name}.BackButton`} onClick={() => navigation.goBack()} />}
      />
      {children}
    </Screen>
  );
}
