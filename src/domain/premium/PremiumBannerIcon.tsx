import { PremiumIcons } from '@/graphql/generated/schema';
import { EarlyAccessPurple } from '@/kit/core/icons/EarlyAccessPurple';
import { InboxOutlined } from '@/kit/core/icons/InboxOutlined';
import { PremiumDiamond } from '@/kit/core/icons/PremiumDiamond';
import { UnblockOutlined } from '@/kit/core/icons/UnblockOutlined';
import { useTheme } from '@/kit/core/theme/useTheme';

const icons: Partial<Record<PremiumIcons, { Icon: typeof PremiumDiamond; name: string }>> = {
  [PremiumIcons.UnblockOutlined]: { Icon: UnblockOutlined, name: 'UnblockOutlined' },
  [PremiumIcons.InboxOutlined]: { Icon: InboxOutlined, name: 'InboxOutlined' },
  [PremiumIcons.PremiumDiamond]: { Icon: PremiumDiamond, name: 'PremiumDiamond' },
};

const earlyAccess = { Icon: EarlyAccessPurple, name: 'EarlyAccessPurple' };

interface PremiumBannerIconProps {
  variant?: PremiumIcons | null;
  testId?: string;
}

/** Icon of the banner: the server chooses it with the label beside it. */
export function PremiumBannerIcon({ variant, testId }: PremiumBannerIconProps) {
  const { common } = useTheme().palette;
  const { Icon, name } = (variant && icons[variant]) || earlyAccess;
  return <Icon htmlColor={common.premiumIcons} testId={testId && `${testId}${name}`} />;
}
