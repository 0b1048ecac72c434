import { useIntl } from 'react-intl';
import { Animated } from 'react-native';
import {
  type DetailHeaderScroll,
  useAnimatedDetailHeaderStyle,
} from '@/domain/listing/useAnimatedItemDetailHeader';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { Box } from '@/kit/core/Box';
import { BackButton } from '@/kit/core/screen/BackButton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { detailMessages as messages } from './detail.messages';
import { useServiceDetailContext } from './ServiceDetailContext';

export function ServiceDetailScreenHeader(scroll: DetailHeaderScroll) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { goBack } = useStackNavigation();
  const { businessName, imageUrl } = useServiceDetailContext().service;
  const { animatedHeaderStyle, animatedHeaderTitleContainerStyle } = useAnimatedDetailHeaderStyle(scroll);
  return (
    <Box cx={styles.root} testId="ServiceDetailScreenHeader">
      <BackButton
        aria-label={formatMessage(messages.back)}
        onClick={goBack}
        testId="ServiceDetailScreenHeader.backButton"
      />
      {/* The page says it again, as its heading. */}
      <Animated.View aria-hidden style={[styles.title, animatedHeaderTitleContainerStyle]}>
        <Avatar size={40} variant="userSmall" src={imageUrl} />
        <Text variant="primaryBody1" noWrap cx={styles.name}>
          {businessName}
        </Text>
      </Animated.View>
      <Animated.View style={[styles.line, animatedHeaderStyle]} />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  name: { flexShrink: 1 },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1, backgroundColor: palette.divider },
}));
