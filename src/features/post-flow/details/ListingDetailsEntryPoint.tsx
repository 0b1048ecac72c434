import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep2 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep2';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Collapse } from '@/kit/core/content/Collapse';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { Dropdown } from '@/kit/core/icons/Dropdown';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { detailsMessages as messages } from './details.messages';
import { type DetailsSheet, useDetailsSheet } from './useDetailsSheet';

export interface ListingDetailsEntryPointProps {
  title: string;
  analyticsName: string;
  value?: string;
  /** Shown while there is no value. */
  errorText?: string;
  required?: boolean;
  /** Has nothing to choose; a press can still say why. */
  disabled?: boolean;
  tapHandler?: () => void;
  /** Sheet that a press opens. */
  sheet?: Omit<DetailsSheet, 'title'>;
  testID?: string;
}

const { trackMetaDataRowShownOrClicked } = LDPostFlowAnalyticsStep2;

/** One detail of the listing, which a press lets the seller change. */
export function ListingDetailsEntryPoint({
  title,
  analyticsName,
  value,
  errorText,
  required = false,
  disabled = false,
  tapHandler,
  sheet,
  testID,
}: ListingDetailsEntryPointProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { open } = useDetailsSheet();
  useLogOnce(() => trackMetaDataRowShownOrClicked(AnalyticsActionType.Show, analyticsName));

  const press = () => {
    trackMetaDataRowShownOrClicked(AnalyticsActionType.Click, analyticsName);
    tapHandler?.();
    if (sheet) open({ ...sheet, title });
  };

  return (
    <ButtonBase onClick={press} testId={testID} cx={styles.row}>
      <Box cx={styles.texts}>
        <Box cx={styles.title}>
          <Text variant="secondaryBody2" color="secondary" testId={testID && `post-flow.2.${testID}`}>
            {title}
          </Text>
          <Text variant="tertiaryBody2" color="secondary">
            {formatMessage(required ? messages.required : messages.optional)}
          </Text>
        </Box>
        {value ? (
          <Text variant="primaryBody1" testId={testID && `${testID}-displayValue`}>
            {value}
          </Text>
        ) : null}
        <Collapse in={!value && Boolean(errorText)}>
          <ErrorText>{errorText}</ErrorText>
        </Collapse>
      </Box>
      {!disabled && <Dropdown color="secondary" />}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: 72,
    paddingVertical: spacing(1.5),
    borderBottomWidth: 1,
    borderBottomColor: palette.divider,
  },
  texts: { flex: 1, gap: spacing(0.5) },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing(0.5) },
}));
