import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Ratings } from '@/kit/core/content/Ratings';
import { OnLindoraFlag } from '@/kit/core/icons/OnLindoraFlag';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type getTemplateInfo, parsePictureUrl } from './templateInfo';

const LOGO_SIZE = 48;

interface AdvertiserRowProps {
  advertiser: ReturnType<typeof getTemplateInfo>;
  isMotorsPLA: boolean;
  onClick: () => void;
  testId: string;
}

/** Dealer ratings may come from elsewhere; one whose source isn't named is left out. */
function getRating({ advertiser, isMotorsPLA }: Pick<AdvertiserRowProps, 'advertiser' | 'isMotorsPLA'>) {
  const total = Number.parseInt(advertiser.ldUserRatingCount ?? '1', 10);
  if (!isMotorsPLA) {
    return advertiser.ldUserRatingScore && { rating: Number(advertiser.ldUserRatingScore), total };
  }
  const { userRatingScore, userRatingVariant } = advertiser;
  if (!userRatingScore) return undefined;
  if (userRatingVariant === 'google') return { rating: Number(userRatingScore) };
  return userRatingVariant === 'lindora' ? { rating: Number(userRatingScore), total } : undefined;
}

/** The advertiser in a row: a press leads to their profile. */
export function AdvertiserRow({ advertiser, isMotorsPLA, onClick, testId }: AdvertiserRowProps) {
  const styles = useStyles();
  const logo = parsePictureUrl(advertiser.advertiserLogo);
  const rating = getRating({ advertiser, isMotorsPLA });
  return (
    <Box cx={styles.root}>
      <ButtonBase onClick={onClick} cx={styles.advertiser} testId={`${testId}.profile`}>
        {logo && (
          <AvatarBadge variant="business" size={LOGO_SIZE}>
            <Avatar src={logo} size={LOGO_SIZE} variant="shop" />
          </AvatarBadge>
        )}
        <Box cx={styles.texts}>
          <Text variant="secondaryBody1" noWrap>
            {advertiser.advertiserName}
          </Text>
          {rating && <Ratings {...rating} size={12} />}
          {advertiser.businessSignifier && (
            <Text variant="tertiaryBody2" color="secondary" noWrap>
              {advertiser.businessSignifier}
            </Text>
          )}
        </Box>
      </ButtonBase>
      {advertiser.ldFlag === 'OnLindoraFlag' && <OnLindoraFlag testId="OnLindoraFlag" />}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing(1) },
  advertiser: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  texts: { flexShrink: 1 },
}));
