import { useState, useSyncExternalStore } from 'react';
import { IntlProvider } from 'react-intl';
import { ScrollView, useColorScheme } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { LightBulbOutlined } from '@/kit/core/icons/LightBulbOutlined';
import { ListItem, ListItemText, ListSubHeader } from '@/kit/core/list/ListItem';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { BackButton } from '@/kit/core/screen/BackButton';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { BottomSheetModalProvider } from '@/kit/core/sheet/BottomSheetModalProvider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ThemeProvider } from '@/kit/core/theme/ThemeProvider';
import { themes } from '@/kit/core/theme/theme';
import { families, previews } from './previews';

/** The address names the open preview, so that each has a link of its own and the browser's way back works. */
const fromAddress = () => decodeURIComponent(location.hash.slice(1));
const open = (title: string) => {
  location.hash = title;
};
const onAddressChange = (listener: () => void) => {
  addEventListener('hashchange', listener);
  return () => removeEventListener('hashchange', listener);
};

export function PreviewsApp() {
  const isDeviceDark = useColorScheme() === 'dark';
  const [isDark, setIsDark] = useState(isDeviceDark);
  return (
    <IntlProvider locale="en">
      <ThemeProvider theme={themes[isDark ? 'dark' : 'light']}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <BottomSheetModalProvider portal={false}>
            <Pages onToggleColors={() => setIsDark(!isDark)} />
          </BottomSheetModalProvider>
        </SafeAreaProvider>
      </ThemeProvider>
    </IntlProvider>
  );
}

function Pages({ onToggleColors }: { onToggleColors: () => void }) {
  const styles = useStyles();
  const title = useSyncExternalStore(onAddressChange, fromAddress);
  const shown = previews.find((preview) => preview.title === title);
  return (
    <Box cx={styles.page}>
      <ScreenHeader
        gutter
        variant={shown ? 'secondary' : 'primary'}
        title={shown?.title ?? 'Previews'}
        leftAction={
          shown && <BackButton aria-label="All previews" color="inherit" onClick={() => open('')} />
        }
        rightAction={
          <ActionIcon align="right" aria-label="Light or dark" onClick={onToggleColors}>
            <LightBulbOutlined />
          </ActionIcon>
        }
        cx={styles.header}
      />
      {shown ? (
        <ScrollView
          key={title}
          contentContainerStyle={[styles.content, !shown.isFullWidth && styles.withMargins]}
        >
          <shown.Component />
        </ScrollView>
      ) : (
        <Contents />
      )}
    </Box>
  );
}

const Contents = () => (
  <ScrollView>
    {families.map((family) => (
      <Box key={family.name}>
        <ListSubHeader>{family.name}</ListSubHeader>
        {family.previews.map(({ title }) => (
          <ListItem key={title} divider onClick={() => open(title)}>
            <ListItemText primary={title} />
            <ChevronRightOutlined color="secondary" />
          </ListItem>
        ))}
      </Box>
    ))}
  </ScrollView>
);

const useStyles = makeStyles(({ palette, spacing }) => ({
  page: { flex: 1, backgroundColor: palette.background.default },
  header: { borderBottomWidth: 1, borderBottomColor: palette.divider },
  content: { gap: spacing(3), paddingVertical: spacing(2) },
  withMargins: { paddingHorizontal: spacing(2) },
}));
