import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** The scrolling part of a sign-in screen. A button can be pressed while the keyboard is up. */
export const AuthScreen = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={useStyles().scrollContent} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);

export const AuthScreenContent = ({ children }: { children: ReactNode }) => (
  <Box cx={useStyles().content}>{children}</Box>
);

export const AuthScreenFooterContainer = ({ children }: { children: ReactNode }) => (
  <Box cx={useStyles().footer}>{children}</Box>
);

export const useStyles = makeStyles(({ spacing }) => ({
  scrollContent: {
    flexGrow: 1,
    flexDirection: 'column',
    justifyContent: 'space-between',
    margin: spacing(2),
  },
  content: { justifyContent: 'flex-start' },
  footer: { flexGrow: 1, justifyContent: 'flex-end', marginTop: spacing(4), marginBottom: spacing(4) },
}));
