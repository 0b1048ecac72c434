import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { PhoneOutlined } from '@/kit/core/icons/PhoneOutlined';
import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { WebsiteOutlined } from '@/kit/core/icons/WebsiteOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { itemStoreInfoMessages as messages } from './itemStoreInfo.messages';

const variants = {
  address: { Icon: PinOutlined, title: messages.address },
  website: { Icon: WebsiteOutlined, title: messages.website },
  phone: { Icon: PhoneOutlined, title: messages.phone },
};

interface ItemStoreInfoRowProps {
  variant: keyof typeof variants;
  info: string;
  /** Second line, for rows that lead somewhere. */
  secondaryInfo?: string;
  onClick?: () => void;
}

/** Contact row: one way to reach a business. */
export function ItemStoreInfoRow({ variant, info, secondaryInfo, onClick }: ItemStoreInfoRowProps) {
  const { formatMessage } = useIntl();
  const { Icon, title } = variants[variant];
  return (
    <StoreRow Icon={Icon} iconTitle={formatMessage(title)} isLink={Boolean(onClick)}>
      {onClick ? <StoreLink onClick={onClick}>{info}</StoreLink> : <Text>{info}</Text>}
      {onClick && secondaryInfo ? (
        <Text variant="secondaryBody2" color="secondary">
          {secondaryInfo}
        </Text>
      ) : null}
    </StoreRow>
  );
}

interface StoreRowProps extends Pick<BoxProps, 'aria-live'> {
  Icon: SvgIconComponent;
  iconTitle?: string;
  isLink?: boolean;
  children: ReactNode;
}

export function StoreRow({ Icon, iconTitle, isLink = false, children, ...props }: StoreRowProps) {
  const styles = useStyles();
  return (
    <Box {...props} role="listitem" cx={styles.row}>
      <Icon titleAccess={iconTitle} color={isLink ? 'primary' : undefined} />
      <Box cx={styles.text}>{children}</Box>
    </Box>
  );
}

interface StoreLinkProps {
  onClick: () => void;
  /** Expanded state, for links that unfold something. */
  isExpanded?: boolean;
  children: ReactNode;
}

export const StoreLink = ({ onClick, isExpanded, children }: StoreLinkProps) => (
  <ButtonBase
    role={isExpanded === undefined ? 'link' : 'button'}
    aria-expanded={isExpanded}
    hitSlop={8}
    onClick={onClick}
  >
    <Text color="link">{children}</Text>
  </ButtonBase>
);

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing(1.5) },
  text: { flex: 1, alignItems: 'flex-start', gap: spacing(0.5) },
}));
