import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import type { BadgeName } from '@/kit/core/avatar/chooseBadge';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { AccountProfileAvatar } from '@/kit/native/account/AccountProfileAvatar';
import { TestIds } from '../testIds';
import type { InboxRowContent } from './InboxRowProps';
import { rowMessages } from './row.messages';

type InboxRowAvatarProps = Pick<
  InboxRowContent,
  | 'avatarUrl'
  | 'isCertaloVerified'
  | 'isAutosDealer'
  | 'isBusinessAccount'
  | 'isPremium'
  | 'isDeactivated'
  | 'alertRows'
> & { baseTestID?: string };

/** Avatar sizes by number of people. `overhang` is what the ring of a premium member adds to the box. */
const layouts = {
  one: { size: 56, height: 56, overhang: 2, lineWidth: 0 },
  two: { size: 32, height: 24, overhang: 8, lineWidth: 60 },
  many: { size: 24, height: 24, overhang: 8, lineWidth: 52 },
} as const;

/** Pictures of those who have written: in a group up to three, the first above the others. */
export function InboxRowAvatar({ avatarUrl, alertRows = [], baseTestID, ...person }: InboxRowAvatarProps) {
  const styles = useStyles();
  const count = alertRows.length;
  const layout = layouts[count > 2 ? 'many' : count > 1 ? 'two' : 'one'];
  const isRinged = hasPlainRing(person);
  const height = layout.height + (isRinged ? layout.overhang : 0);
  const shared = { size: layout.size, baseTestID, ...person };
  const others = alertRows.slice(1, 3);

  return (
    <Box cx={styles.root}>
      <Box cx={[{ height }, count > 2 && styles.centred]}>
        <OneAvatar {...shared} uri={avatarUrl} badge={chooseBadge(person, count)} />
      </Box>
      {others.length > 0 && (
        <Box cx={[styles.others, { width: layout.lineWidth + (count === 2 && isRinged ? 4 : 0) }]}>
          {others.length === 1 && <Box />}
          {others.map(({ id, sender }) => (
            <OneAvatar key={id} {...shared} uri={sender?.profile?.avatars?.squareImage ?? undefined} />
          ))}
        </Box>
      )}
    </Box>
  );
}

type Member = Pick<
  InboxRowContent,
  'isCertaloVerified' | 'isAutosDealer' | 'isBusinessAccount' | 'isPremium'
>;

const hasPlainRing = ({ isPremium, isAutosDealer, isBusinessAccount, isCertaloVerified }: Member) =>
  isPremium && !isAutosDealer && !isBusinessAccount && !isCertaloVerified;

/** Dealers have a badge of their own. */
function chooseBadge(member: Member, count: number): BadgeName | undefined {
  const { isPremium, isAutosDealer, isBusinessAccount, isCertaloVerified } = member;
  if (isAutosDealer || !(isPremium || isBusinessAccount || isCertaloVerified)) return undefined;
  if (isPremium && count > 1) return 'noTitlePremiumPurple';
  if (isBusinessAccount) return isPremium ? 'premiumBusiness' : 'proSeller';
  if (isCertaloVerified) return isPremium ? 'premiumCertalo' : 'certalo';
  return 'premiumPurple';
}

interface OneAvatarProps {
  uri?: string;
  size: 24 | 32 | 56;
  badge?: BadgeName;
  isAutosDealer: boolean;
  isDeactivated: boolean;
  baseTestID?: string;
}

function OneAvatar({ uri, size, badge, isAutosDealer, isDeactivated, baseTestID }: OneAvatarProps) {
  const { formatMessage } = useIntl();
  if (isDeactivated) {
    return (
      <Avatar
        size={size}
        alt={formatMessage(rowMessages.deactivatedUserPicture)}
        testId={TestIds.DEACTIVATED_INBOX_ROW_AVATAR}
      />
    );
  }
  if (badge) {
    return (
      <AvatarBadge variant={badge} size={size}>
        <Avatar src={uri} size={size} testId={TestIds.INBOX_ROW_AVATAR} />
      </AvatarBadge>
    );
  }
  return (
    <AccountProfileAvatar
      avatarUri={uri}
      size={size}
      isAutosDealer={isAutosDealer}
      avatarBadgeSize={isAutosDealer ? 'Normal' : 'Tiny'}
      baseTestID={baseTestID ?? TestIds.INBOX_ROW_AVATAR}
    />
  );
}

const useStyles = makeStyles(() => ({
  /** Avatars are all as wide as one person's, so that the texts of all rows line up. */
  root: { minWidth: 56, justifyContent: 'center', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  others: { flexDirection: 'row', justifyContent: 'space-between' },
}));
