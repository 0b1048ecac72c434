import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Camera } from '@/kit/core/icons/Camera';
import { CertaloVerification } from '@/kit/core/icons/CertaloVerification';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Email } from '@/kit/core/icons/Email';
import { Facebook } from '@/kit/core/icons/Facebook';
import { LockMoney } from '@/kit/core/icons/LockMoney';
import { Phone } from '@/kit/core/icons/Phone';
import { QuickReplies } from '@/kit/core/icons/QuickReplies';
import { ShippingTruck } from '@/kit/core/icons/ShippingTruck';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';

const pictograms = {
  email: Email,
  facebook: Facebook,
  image: Camera,
  payments: LockMoney,
  phone: Phone,
  replyRate: QuickReplies,
  superShipper: ShippingTruck,
  certalo: CertaloVerification,
} satisfies Record<string, SvgIconComponent>;

export type AccountBadgeVariant = keyof typeof pictograms;

export interface AccountBadgeProps {
  variant: AccountBadgeVariant;
  label: string;
  /** Badge is filled once it has been earned. */
  completed?: boolean;
  /** Makes the badge a button. */
  onClick?: () => void;
  /** Style of the button. */
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Breaks a label into lines: two words stand below each other; of more, the first two share a line. */
export function breakLabel(label: string) {
  const words = label.split(' ');
  if (words.length === 2) return label.replace(/\s/g, '\n');
  return [words.slice(0, 2).join(' '), words.slice(2).join(' ')].filter(Boolean).join('\n');
}

/** Something that a member has proved or achieved, or still can. */
export function AccountBadge({
  variant,
  label,
  completed = false,
  onClick,
  cx,
  testId,
  ref,
}: AccountBadgeProps) {
  const styles = useStyles();
  const Pictogram = pictograms[variant];
  const content = (
    <>
      <Box cx={[styles.disc, completed && styles.completedDisc]}>
        <Pictogram fontSize="small" cx={completed ? styles.completedInk : styles.ink} />
      </Box>
      <Text variant="tertiaryBody1" align="center" cx={styles.label}>
        {breakLabel(label)}
      </Text>
    </>
  );
  return (
    <Box ref={ref} testId={testId}>
      {onClick ? (
        <ButtonBase aria-label={label} onClick={onClick} cx={[styles.content, cx]}>
          {content}
        </ButtonBase>
      ) : (
        <Box cx={styles.content}>{content}</Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette: { common }, spacing }) => ({
  content: { alignItems: 'center', gap: spacing(0.5) },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: common.basalt,
    backgroundColor: common.crystal,
  },
  completedDisc: { borderColor: common.glacialBlue, backgroundColor: common.glacialBlue },
  ink: { color: common.basalt },
  completedInk: { color: common.crystal },
  label: { width: 65 },
}));
