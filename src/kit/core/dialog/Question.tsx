import { Children, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';

export interface QuestionProps {
  title: string;
  body?: string;
  icon?: ReactNode;
  /** Content below the body. */
  children?: ReactNode;
  /** One or two buttons, which share the width. */
  buttons: ReactNode;
  testId?: string;
}

/** What a dialog asks or tells, and its answers. */
export function Question({ title, body, icon, children, buttons, testId }: QuestionProps) {
  const styles = useStyles();
  return (
    <>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        {icon}
        <Text component="h1" variant="h5" align="center" testId={testId && `${testId}.title`}>
          {title}
        </Text>
        {body ? (
          <Text align="center" testId={testId && `${testId}.body`}>
            {body}
          </Text>
        ) : null}
        {children}
      </ScrollView>
      <Box cx={styles.buttons}>
        {Children.map(Children.toArray(buttons), (button) => (
          <Box cx={styles.button}>{button}</Box>
        ))}
      </Box>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** A long text scrolls, and the buttons stay in reach. */
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: spacing(2), padding: spacing(4, 4, 2) },
  buttons: { flexDirection: 'row', gap: spacing(1), padding: spacing(2) },
  button: { flex: 1, justifyContent: 'center' },
}));
