import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import type { ScreenHeaderProps } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';

const ACCOUNT = 'Account';
const LONG_TITLE = 'User Notification Preference Center';
const SIMILAR_ITEMS = 'Similar items for you based on your recent activity';
const WRAPPING = 'This has to be super long at this size of font in order to wrap';
const TEST_BUTTON = 'Test Button';

/** Every kind of title that a header has to find room for. */
export const headerExamples: readonly { name: string; header: ScreenHeaderProps }[] = [
  { name: 'String title', header: { title: ACCOUNT } },
  {
    name: 'Truncated long string title',
    header: { title: LONG_TITLE, TitleProps: { numberOfLines: 1 } },
  },
  { name: 'Element title', header: { title: <Text>{ACCOUNT}</Text> } },
  { name: 'Truncated long element title', header: { title: <Text numberOfLines={1}>{SIMILAR_ITEMS}</Text> } },
  {
    name: 'Title of several elements',
    header: {
      title: (
        <Box cx={{ flexDirection: 'row', alignItems: 'center' }}>
          <Button>{TEST_BUTTON}</Button>
          <Text numberOfLines={1} cx={{ flexShrink: 1, paddingLeft: 8 }}>
            {SIMILAR_ITEMS}
          </Text>
        </Box>
      ),
    },
  },
  { name: 'Long string title', header: { title: LONG_TITLE, TitleProps: { noWrap: false } } },
  { name: 'Long element title', header: { title: <Text>{WRAPPING}</Text> } },
];
