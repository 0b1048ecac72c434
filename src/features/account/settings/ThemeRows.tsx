import { useIntl } from 'react-intl';
import { Radio } from '@/kit/core/form/Choice';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountSectionLabel } from '@/kit/native/account/AccountSectionLabel';
import { colorThemes, useTheme } from '@/kit/native/theme/useTheme';
import { accountSettingsMessages as messages } from './accountSettings.messages';

/** The choice of colours. None is chosen while the app follows the phone. */
export function ThemeRows() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { colorThemeId, isUsingSystemProvidedTheme, setColorThemeId } = useTheme();
  const title = formatMessage(messages.theme);
  return (
    <>
      <AccountSectionLabel title={title} />
      <RadioGroup
        aria-label={title}
        value={isUsingSystemProvidedTheme ? '' : colorThemeId}
        onChange={(_event, id) => setColorThemeId(id)}
        cx={styles.rows}
      >
        {Object.entries(colorThemes).map(([key, { identifier, displayName }]) => (
          <Radio key={key} value={identifier} cx={styles.row} testId={`settings-screen.${key}`}>
            <Text>{formatMessage(displayName)}</Text>
          </Radio>
        ))}
      </RadioGroup>
    </>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  rows: { paddingHorizontal: spacing(2) },
  row: { minHeight: touchTarget + 8 },
}));
