import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { GasTankOutlined } from '@/kit/core/icons/GasTankOutlined';
import { MeterOutlined } from '@/kit/core/icons/MeterOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { itemInfoMessages, milesMessage, mpgMessage } from './itemInfo.messages';

export interface ItemInfoVehicleDetailsProps {
  /** Mileage with its separators: "45,300" */
  miles?: string;
  /** Miles per gallon in the city and on the highway: "22/30" */
  mpg?: string;
  tags?: readonly string[];
  vin?: string;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Vehicle details that buyers ask for first. */
export function ItemInfoVehicleDetails({ miles, mpg, tags, vin, testId, ref }: ItemInfoVehicleDetailsProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  if (!miles && !mpg && !tags && !vin) return null;
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      {(miles || mpg) && (
        <Box cx={styles.figures}>
          {miles && (
            <Figure
              Icon={MeterOutlined}
              name={formatMessage(itemInfoMessages.odometer)}
              text={formatMessage(milesMessage, { miles })}
            />
          )}
          {mpg && (
            <Figure
              Icon={GasTankOutlined}
              name={formatMessage(itemInfoMessages.fuelEfficiency)}
              text={formatMessage(mpgMessage, { mpg })}
            />
          )}
        </Box>
      )}
      {tags && tags.length > 0 && (
        <Box role="list" cx={styles.tags}>
          {tags.map((tag) => (
            <Box key={tag} role="listitem" cx={styles.tag}>
              <Text variant="secondaryBody1">{tag}</Text>
            </Box>
          ))}
        </Box>
      )}
      {vin && (
        <Text selectable>
          <Text variant="primaryBody1">{formatMessage(itemInfoMessages.vin)}</Text> {vin}
        </Text>
      )}
    </Box>
  );
}

interface FigureProps {
  Icon: SvgIconComponent;
  name: string;
  text: string;
}

function Figure({ Icon, name, text }: FigureProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.figure}>
      <Icon titleAccess={name} />
      <Text selectable>{text}</Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { gap: spacing(1.5), marginVertical: spacing(1) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(4), rowGap: spacing(1) },
  figure: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
  tag: {
    paddingHorizontal: spacing(1.5),
    paddingVertical: spacing(0.75),
    borderRadius: shape.borderRadiusPill,
    backgroundColor: palette.common.quartz,
  },
}));
