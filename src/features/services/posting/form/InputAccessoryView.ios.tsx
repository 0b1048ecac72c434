import { useIntl } from 'react-intl';
import { Keyboard, InputAccessoryView as NativeView } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { IconButton } from '@/kit/core/IconButton';
import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { ChevronUpOutlined } from '@/kit/core/icons/ChevronUpOutlined';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { accessoryMessages as messages } from './accessory.messages';
import type { InputAccessoryViewProps } from './InputAccessoryView';

/** Bar on the keyboard, which leads from field to field and puts the keyboard away. */
export function InputAccessoryView({
  nativeID,
  focusField,
  testId = 'InputAccessoryView',
}: InputAccessoryViewProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <NativeView nativeID={nativeID}>
      <Box cx={styles.bar} testId={testId}>
        <Box cx={styles.steps}>
          <IconButton
            aria-label={formatMessage(messages.previous)}
            onClick={() => focusField('previous')}
            testId={`${testId}Previous`}
          >
            <ChevronUpOutlined />
          </IconButton>
          <IconButton
            aria-label={formatMessage(messages.next)}
            onClick={() => focusField('next')}
            testId={`${testId}Next`}
          >
            <ChevronDownOutlined />
          </IconButton>
        </Box>
        <Button variant="flat" size="small" onClick={() => Keyboard.dismiss()}>
          {formatMessage(messages.done)}
        </Button>
      </Box>
    </NativeView>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(1),
    backgroundColor: palette.common.quartz,
  },
  steps: { flexDirection: 'row' },
}));
