import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { TestIds } from '@/domain/promotions/testIds';
import { Box } from '@/kit/core/Box';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { planMessages as messages } from './plans.messages';

interface PromotedValuePropProps {
  available: boolean;
  description: string;
  bold?: boolean;
  cx?: Cx;
  ref?: Ref<ViewInstance>;
}

/** Feature that an offer includes, or doesn't. */
export function PromotedValueProp({ available, description, bold = false, cx, ref }: PromotedValuePropProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  return (
    <Box ref={ref} cx={[styles.root, cx]} testId={TestIds.PROMOTED_VALUE_PROP}>
      {available ? (
        <CheckOutlined
          color="primary"
          titleAccess={formatMessage(messages.included)}
          testId={`${TestIds.PROMOTED_VALUE_PROP}Available`}
        />
      ) : (
        <CloseOutlined
          color="error"
          titleAccess={formatMessage(messages.notIncluded)}
          testId={`${TestIds.PROMOTED_VALUE_PROP}Unavailable`}
        />
      )}
      {description ? (
        <Text variant={bold ? 'primaryBody1' : 'primaryBody2'} cx={styles.text}>
          {description}
        </Text>
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignSelf: 'stretch', flexDirection: 'row', maxWidth: spacing(40) },
  text: { flex: 1, paddingLeft: spacing(1.5), paddingBottom: spacing(1) },
}));
