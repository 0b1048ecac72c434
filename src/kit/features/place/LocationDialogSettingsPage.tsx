import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { DialogPage } from '@/kit/core/dialog/DialogPage';
import { FilterSelectionInput } from '@/kit/core/filter/FilterSelectionInput';
import { RadioGroup } from '@/kit/core/form/RadioGroup';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { Slider } from '@/kit/core/slider/Slider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Address } from './Address';
import { LOCATION_DIALOG_TITLE_ID } from './LocationErrorPage';
import { locationSettingsMessages as messages } from './locationDialog.messages';

export interface LocationOption {
  label: string;
  value: string;
  /** The option that the owner has chosen. */
  selected?: boolean;
}

export interface DeliveryOption extends LocationOption {
  subLabel?: string;
}

export interface LocationChoice {
  deliveryMethod?: DeliveryOption;
  distance?: LocationOption;
}

interface LocationDialogSettingsPageProps {
  place: { city: string; state: string; zipCode: string };
  onChangePlace: () => void;
  deliveryMethods: readonly DeliveryOption[];
  distances: readonly LocationOption[];
  choice: LocationChoice;
  onChooseDeliveryMethod: (option: DeliveryOption) => void;
  onChooseDistance: (option: LocationOption) => void;
  onSubmit: () => void;
  onClose: () => void;
  testId?: string;
}

export function LocationDialogSettingsPage({
  place,
  onChangePlace,
  deliveryMethods,
  distances,
  choice,
  onChooseDeliveryMethod,
  onChooseDistance,
  onSubmit,
  onClose,
  testId,
}: LocationDialogSettingsPageProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const idOf = (part: string) => testId && `${testId}-${part}`;
  const step = distances.findIndex(({ value }) => value === choice.distance?.value);

  return (
    <DialogPage
      title={formatMessage(messages.title)}
      titleId={LOCATION_DIALOG_TITLE_ID}
      onClose={onClose}
      scrollable
      testId={testId}
      contentTestId={idOf('FiltersPage')}
      actions={
        <Button
          variant="primary"
          size="large"
          fullWidth
          onClick={onSubmit}
          testId={idOf('PrimaryActionButton')}
        >
          {formatMessage(messages.seeListings)}
        </Button>
      }
    >
      {deliveryMethods.length > 0 && (
        <Row title={formatMessage(messages.delivery)} subtitle={formatMessage(messages.deliveryHint)}>
          <RadioGroup aria-label={formatMessage(messages.deliveryLabel)}>
            {deliveryMethods.map((option) => (
              <FilterSelectionInput
                key={option.value}
                name="deliveryMethod"
                option={{ ...option, id: option.value }}
                checked={option.value === choice.deliveryMethod?.value}
                onChange={() => onChooseDeliveryMethod(option)}
              />
            ))}
          </RadioGroup>
        </Row>
      )}
      <Row title={formatMessage(messages.zipCode)}>
        <ButtonBase
          fullWidth
          accessibilityHint={formatMessage(messages.zipCodeLabel)}
          onClick={onChangePlace}
          cx={styles.place}
          testId={idOf('LocationFieldButton')}
        >
          <Address address={place} />
          <ChevronRightOutlinedRight />
        </ButtonBase>
      </Row>
      {distances.length > 0 && (
        <Row title={formatMessage(messages.distance)}>
          <Slider
            aria-label={formatMessage(messages.distanceLabel)}
            value={Math.max(0, step)}
            max={distances.length - 1}
            step={1}
            marks={[...distances]}
            labelDisplay="on"
            onChange={(_, index) => {
              const option = distances[Number(index)];
              if (option) onChooseDistance(option);
            }}
            cx={styles.slider}
            testId={idOf('DistanceSlider')}
          />
        </Row>
      )}
    </DialogPage>
  );
}

const Row = ({ title, subtitle, children }: { title: string; subtitle?: string; children: ReactNode }) => {
  const styles = useStyles();
  return (
    <>
      <Box cx={styles.row}>
        <Text component="h3" variant="primaryBody1">
          {title}
        </Text>
        {subtitle && (
          <Text variant="secondaryBody2" color="secondary">
            {subtitle}
          </Text>
        )}
        {children}
      </Box>
      <Divider />
    </>
  );
};

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  row: { gap: spacing(0.5) },
  place: {
    minHeight: touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  /** Room for the label over the thumb. */
  slider: { marginTop: spacing(4) },
}));
