import { useIntl } from 'react-intl';
import { TestIds } from '@/domain/promotions/testIds';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import type { ButtonVariant } from '@/kit/core/buttonVariants';
import { PremiumDiamondSparkle } from '@/kit/core/icons/PremiumDiamondSparkle';
import { UpArrow } from '@/kit/core/icons/UpArrow';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { promotedTitleMessage } from './promotedInfo.messages';

interface PromotedInfo {
  /** "arrow", or anything else for the diamond. */
  iconVariant?: string;
  title?: string;
  description?: string;
  /** Text of the button; without it there is none. */
  ctaText?: string;
  buttonVariant?: ButtonVariant;
  ctaRoute?: string;
  /** Runs before the route is opened. */
  navigationHandler?: () => void;
}

const NAME = 'PromotedInfoScreen';
const HEIGHT = 234;

/** Explains a promotion or a part of premium in a few lines, which its caller brings. */
export function PromotedInfoScreen() {
  const { height, ...info } = useRouteParams<PromotedInfo & { height?: number }>();
  const closeScreen = useCloseScreen();
  useScreenEvents(NAME);
  return (
    <BottomSheetModal
      name={NAME}
      portal={false}
      BottomSheetProps={{
        snapPoints: [height || HEIGHT],
        enableDynamicSizing: false,
        onClose: () => closeScreen(),
      }}
    >
      <PromotedInfoScreenInternal {...info} />
    </BottomSheetModal>
  );
}

function PromotedInfoScreenInternal({
  iconVariant,
  title,
  description,
  ctaText,
  buttonVariant = 'primary',
  ctaRoute,
  navigationHandler,
}: PromotedInfo) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useStackNavigation();
  const Icon = iconVariant === 'arrow' ? UpArrow : PremiumDiamondSparkle;
  const goOn = () => {
    navigationHandler?.();
    if (ctaRoute) navigation.navigate(ctaRoute);
  };
  return (
    <Box cx={styles.root}>
      {iconVariant ? (
        <Icon
          color="primary"
          cx={styles.icon}
          testId={`${TestIds.PROMOTED_INFO_SCREEN_HEADER_ICON}-${iconVariant}`}
        />
      ) : null}
      <Text component="h1" variant="h5" align="center">
        {title || formatMessage(promotedTitleMessage)}
      </Text>
      <Text variant="secondaryBody2" align="center">
        {description}
      </Text>
      {ctaText ? (
        <Button variant={buttonVariant} fullWidth onClick={goOn} testId={TestIds.PROMOTED_INFO_SCREEN_BUTTON}>
          {ctaText}
        </Button>
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignItems: 'center', gap: spacing(2), padding: spacing(0, 2, 2) },
  icon: { width: 48, height: 48 },
}));
