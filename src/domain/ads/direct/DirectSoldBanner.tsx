import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PremiumAdCTA } from '@/domain/premium/PremiumAdCTA';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { type ButtonVariant, isButtonVariant } from '@/kit/core/buttonVariants';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Image } from '@/kit/core/Image';
import { Text, type TextProps } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { isNamedColor } from '@/kit/core/theme/namedColors';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { CustomNativePayload } from './customNativePayload';
import { LDGoogleAdIcon } from './LDGoogleAdIcon';

export interface DirectSoldViewProps {
  payload: CustomNativePayload;
  buttonClick: () => void;
  imageClick: () => void;
  testId?: string;
}

const textColors: ReadonlyMap<string, TextProps['color']> = new Map([
  ['basalt', 'secondary'],
  ['paintbrushRed', 'error'],
]);

const DEFAULT_VARIANT: ButtonVariant = 'secondary';

/** A business's few words in one line, with one button. */
export function DirectSoldBanner({ payload, buttonClick, imageClick, testId }: DirectSoldViewProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { common } = useTheme().palette;
  const [isPressed, setIsPressed] = useState(false);
  const { headline, businessName, businessLogoLink, businessIconVariant, ctaVariant, ctaSize } = payload;
  const idOf = (part: string) => testId && `${testId}.${part}`;

  const fill = (isPressed ? payload.backgroundColorActive : payload.backgroundColor) ?? 'white';
  const background = !businessLogoLink && isNamedColor(fill) && { backgroundColor: common[fill] };
  const color = textColors.get(payload.textColor ?? '') ?? 'primary';
  return (
    <Box cx={[styles.root, background]} testId={testId}>
      <ButtonBase
        feedback={false}
        onClick={imageClick}
        onClickIn={() => setIsPressed(true)}
        onClickOut={() => setIsPressed(false)}
        cx={styles.words}
        testId={idOf('imagebutton')}
      >
        {businessLogoLink ? (
          <Image src={businessLogoLink} alt={businessName} resizeMode="contain" ratio={1} cx={styles.logo} />
        ) : (
          businessIconVariant && (
            <LDGoogleAdIcon
              iconVariant={businessIconVariant}
              iconColor={payload.businessIconColor}
              testId={idOf('businessIconVariant')}
            />
          )
        )}
        <Box cx={styles.texts}>
          <Text variant={businessName ? 'tertiaryBody1' : 'primaryBody1'} color={color} noWrap>
            {headline}
          </Text>
          {businessName && (
            <Text variant="tertiaryBody2" color={color} noWrap testId={idOf('companytext')}>
              {businessName}
            </Text>
          )}
        </Box>
      </ButtonBase>
      {ctaVariant === 'premium' ? (
        <PremiumAdCTA onClick={buttonClick} testId={idOf('ctabutton')} />
      ) : (
        <Button
          variant={isButtonVariant(ctaVariant) ? ctaVariant : DEFAULT_VARIANT}
          size={ctaSize === 'medium' ? 'medium' : 'small'}
          onClick={buttonClick}
          testId={idOf('ctabutton')}
        >
          {payload.callToActionLabel || formatMessage(commonActions.learnMore)}
        </Button>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    width: '100%',
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1),
  },
  words: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  logo: { height: '100%' },
  texts: { flexShrink: 1 },
}));
