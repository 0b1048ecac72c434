import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { CalendarOutlined } from '@/kit/core/icons/CalendarOutlined';
import { Clock } from '@/kit/core/icons/Clock';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { FriendsOutlined } from '@/kit/core/icons/FriendsOutlined';
import { JobsOutlined } from '@/kit/core/icons/JobsOutlined';
import { LocalBusinessOutlined } from '@/kit/core/icons/LocalBusinessOutlined';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { UnreadBubble } from '@/kit/core/icons/UnreadBubble';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServiceDetailInfoRow } from '../tile/ServiceDetailInfoRow';
import { detailMessages as messages } from './detail.messages';
import { useServiceDetailContext } from './ServiceDetailContext';
import { ServiceDetailDivider } from './ServiceDetailDivider';

const icons: Partial<Record<string, SvgIconComponent>> = {
  numHires: JobsOutlined,
  responseTimeHours: UnreadBubble,
  hasBackgroundCheck: LocalBusinessOutlined,
  numOfEmployees: FriendsOutlined,
  yearsInBusiness: CalendarOutlined,
  openingHours: Clock,
  businessLocation: PinOutlined,
};

/** Facts about a provider, which the server has put into words. */
export function ServiceDetailAdditionalDetails() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { additionalDetails } = useServiceDetailContext().service;
  if (!additionalDetails?.length) return null;
  return (
    <>
      <ServiceDetailDivider />
      <Box cx={styles.root} testId="ServiceDetailAdditionalDetails">
        <Text component="h2" variant="h6">
          {formatMessage(messages.additionalDetails)}
        </Text>
        {additionalDetails.map(({ key, label }) => (
          <ServiceDetailInfoRow key={key} Icon={icons[key ?? ''] ?? PlusOutlined}>
            {label}
          </ServiceDetailInfoRow>
        ))}
      </Box>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1) } }));
