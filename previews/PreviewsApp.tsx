import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { ScrollView, useColorScheme } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { BackArrowOutlined } from '@/kit/core/icons/BackArrowOutlined';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { BottomSheetModalProvider } from '@/kit/core/sheet/BottomSheetModalProvider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ThemeProvider } from '@/kit/core/theme/ThemeProvider';
import { themes } from '@/kit/core/theme/theme';
import { previews } from './previews';

/** The address's fragment names the open preview, so that each has a link of its own. */
const fromAddress = () => decodeURIComponent(globalThis.location?.hash.slice(1) ?? '');

/** Light or dark, as the device is set. */
export const PreviewsApp = () => (
  <IntlProvider locale="en">
    <ThemeProvider theme={themes[useColorScheme() === 'dark' ? 'dark' : 'light']}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <BottomSheetModalProvider portal={false}>
          <Pages />
        </BottomSheetModalProvider>
      </SafeAreaProvider>
    </ThemeProvider>
  </IntlProvider>
);

function Pages() {
  const styles = useStyles();
  const [title, setTitle] = useState(fromAddress);
  const open = (next: string) => {
    if (globalThis.location) globalThis.location.hash = next;
    setTitle(next);
  };
  const shown = previews.find((preview) => preview.title === title);
  if (!shown) {
    return (
      <ScrollView style={styles.page}>
        {previews.map((preview) => (
          <ButtonBase key={preview.title} cx={styles.row} onClick={() => open(preview.title)}>
            <Text>{preview.title}</Text>
            <ChevronRightOutlined />
          </ButtonBase>
        ))}
      </ScrollView>
    );
  }
  return (
    <Box cx={styles.page}>
      <Box cx={styles.header}>
        <ButtonBase aria-label="All previews" cx={styles.back} onClick={() => open('')}>
          <BackArrowOutlined />
        </ButtonBase>
        <Text component="h1" variant="h5">
          {shown.title}
        </Text>
      </Box>
      <ScrollView contentContainerStyle={styles.content}>
        <shown.Component />
      </ScrollView>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, touchTarget }) => ({
  page: { flex: 1, backgroundColor: palette.background.default },
  row: {
    minHeight: touchTarget,
    padding: spacing(1, 2),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
  },
  back: { width: touchTarget, height: touchTarget, alignItems: 'center', justifyContent: 'center' },
  content: { padding: spacing(2), gap: spacing(3) },
}));
