import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigationBar, type NavigationBarItem } from '@/kit/native/LDNavigationBar';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDScreen, type LDScreenProps } from './LDScreen';

interface IllustratedPageProps extends Pick<LDScreenProps, 'screenName' | 'onBackPressed'> {
  title?: string;
  /** Header button that leaves the page. */
  leftItem: NavigationBarItem;
  illustration?: ReactNode;
  header: string;
  text: ReactNode;
  /** The main button. */
  footer?: ReactNode;
  baseTestID?: string;
  children?: ReactNode;
}

/** A step that asks for one thing: a picture, what it is about, and a button below. */
export function IllustratedPage({
  title = '',
  leftItem,
  illustration,
  header,
  text,
  footer,
  baseTestID,
  children,
  ...screen
}: IllustratedPageProps) {
  const styles = useStyles();
  return (
    <LDScreen safeAreaMode="all" {...screen}>
      <LDNavigationBar title={title} leftItems={[leftItem]} baseTestID={baseTestID} />
      <LDScrollView onlyScrollsWhenNeeded>
        <Box cx={styles.content}>
          {illustration}
          <Text variant="h4" component={title ? 'h2' : 'h1'} align="center">
            {header}
          </Text>
          <Text align="center">{text}</Text>
          {children}
        </Box>
      </LDScrollView>
      {footer && <Box cx={styles.footer}>{footer}</Box>}
    </LDScreen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(2), padding: spacing(2) },
  footer: { padding: spacing(2) },
}));
