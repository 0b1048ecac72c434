import { StyleSheet } from 'react-native';
import { Box } from '../Box';
import { Button } from '../Button';
import { CheckOutlined } from '../icons/CheckOutlined';
import { useTheme } from '../theme/useTheme';
import type { Toast } from './ToastBar';
import { ToastProvider, useProvideToast } from './ToastProvider';

const toastsWith = (color: string): Record<string, Toast> => ({
  'A message': { title: 'Profile updated' },
  'With an icon and an action': {
    title: 'Search alert set',
    icon: <CheckOutlined htmlColor={color} />,
    buttonText: 'Manage',
  },
  'A long message': {
    title: 'We have told the seller that you are interested, and they will answer you soon',
    buttonText: 'Undo',
  },
});

function Buttons() {
  const { showToast } = useProvideToast();
  const { white } = useTheme().palette.common;
  return Object.entries(toastsWith(white)).map(([label, toast]) => (
    <Button key={label} variant="secondary" onClick={() => showToast(toast)}>
      {label}
    </Button>
  ));
}

export const preview = {
  title: 'Toast',
  Component: () => (
    <ToastProvider>
      <Box cx={styles.page}>
        <Buttons />
      </Box>
    </ToastProvider>
  ),
};

const styles = StyleSheet.create({ page: { gap: 12, height: 500 } });
