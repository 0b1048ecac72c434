import { useIntl } from 'react-intl';
import { InputAccessoryView, Keyboard } from 'react-native';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDClickableOpacity } from './LDClickableOpacity';
import { LDSeparator } from './LDSeparator';
import { LDText } from './LDText';
import type { LDTextInputAccessoryBarProps } from './LDTextInputAccessoryBar';

/** Stands on the keyboard: the number pad has no key that puts it away. */
export function LDTextInputAccessoryBar({
  inputAccessoryViewID,
  title,
  onPress = () => Keyboard.dismiss(),
}: LDTextInputAccessoryBarProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  return (
    <InputAccessoryView nativeID={inputAccessoryViewID}>
      <LDSeparator />
      <Box cx={styles.bar}>
        <LDClickableOpacity onClick={onPress} hitSlop={8} baseTestID="input-accessory-bar">
          <LDText textType="primaryBody1" color="link">
            {title ?? formatMessage(commonActions.done)}
          </LDText>
        </LDClickableOpacity>
      </Box>
    </InputAccessoryView>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  bar: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingRight: spacing(2),
    backgroundColor: palette.common.quartz,
  },
}));
