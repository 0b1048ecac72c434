import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Box } from '@/kit/core/Box';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { ListItem } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { PersonRow } from './PersonRow';
import { rateUserMessages } from './rateUser.messages';
import type { RatedPerson } from './useRateUserData';

interface BuyerListProps {
  buyers: readonly RatedPerson[];
  selectedBuyer?: RatedPerson;
  onSelection: (buyer: RatedPerson) => void;
  onShow: () => void;
}

/** Asks a seller whom they have sold to. */
export function BuyerList({ buyers, selectedBuyer, onSelection, onShow }: BuyerListProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  useLogOnce(onShow);
  const title = formatMessage(rateUserMessages.whoBought);
  return (
    <Box role="radiogroup" aria-label={title}>
      <Box cx={styles.title}>
        <Text component="h2" variant="h4">
          {title}
        </Text>
      </Box>
      {buyers.map((buyer) => {
        const isSelected = buyer.id === selectedBuyer?.id;
        return (
          <ListItem
            key={buyer.id}
            role="radio"
            aria-checked={isSelected}
            divider
            onClick={() => onSelection(buyer)}
          >
            <PersonRow {...buyer} />
            {isSelected && <CheckOutlined color="primary" />}
          </ListItem>
        );
      })}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ title: { padding: spacing(2) } }));
