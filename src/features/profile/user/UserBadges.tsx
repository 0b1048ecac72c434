import { ScrollView } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import type { PublicProfile } from '../PublicProfile';

/** Badges that somebody has earned, also of kinds that the app doesn't know. Each word has a line of its own below the picture. */
export function UserBadges({ badges }: { badges: NonNullable<PublicProfile['badges']> }) {
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      alwaysBounceHorizontal={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {badges.map(({ label, icon }) =>
        label && icon ? (
          <Box key={label} cx={styles.badge}>
            <LDRemoteImage
              source={{ uri: icon }}
              width={32}
              height={32}
              borderRadius={16}
              resizeMode="contain"
            />
            <Text variant="tertiaryBody2" align="center">
              {label.replace(/\s/g, '\n')}
            </Text>
          </Box>
        ) : null,
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: spacing(2) },
  badge: { minWidth: 72, alignItems: 'center', gap: spacing(0.5), paddingHorizontal: spacing(0.5) },
}));
