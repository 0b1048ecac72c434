import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import type { Cx } from '@/kit/core/theme/cx';
import type { IconSize, LocalSVGSource } from './icons/createLDIcon';
import { LDClickableOpacity } from './LDClickableOpacity';
import { type TextColor, useColorForTextColor } from './theme/textColors';

interface CommonProps {
  /** What the drawing says, where no text beside it does. */
  accessibilityLabel?: string;
  baseTestID?: string;
  style?: Cx;
}

interface LocalSVGProps extends CommonProps {
  localSVG: LocalSVGSource;
  tint?: TextColor;
  onPress?: () => void;
}

interface RemoteSVGProps extends CommonProps {
  remoteSVG: { uri: string; size: IconSize };
}

export type LDSVGProps = LocalSVGProps | RemoteSVGProps;

/** A drawing of the icon set, or one from the network, which keeps its own colours. */
export const LDSVG = (props: LDSVGProps) =>
  'remoteSVG' in props ? <RemoteSVG {...props} /> : <LocalSVG {...props} />;

function RemoteSVG({
  remoteSVG: { uri, size },
  accessibilityLabel,
  baseTestID = 'ucl',
  style,
}: RemoteSVGProps) {
  return (
    <Box cx={style}>
      <Image
        src={uri}
        alt={accessibilityLabel}
        resizeMode="contain"
        onError={() => LdAnalyticsDebug.logError(new Error('Bad SVG'), `Bad SVG uri: ${uri}`)}
        cx={{ ...size, backgroundColor: 'transparent' }}
        testId={`${baseTestID}.svg`}
      />
    </Box>
  );
}

function LocalSVG({
  localSVG,
  tint = 'primary',
  onPress,
  accessibilityLabel,
  baseTestID = 'ucl',
  style,
}: LocalSVGProps) {
  const testID = `${baseTestID}.svg`;
  const drawing = (
    <localSVG.SVG
      {...localSVG.size}
      tintColor={useColorForTextColor(tint)}
      // Pressable drawings are named by their button, not by a title.
      title={onPress ? undefined : accessibilityLabel}
    />
  );
  if (onPress) {
    return (
      <LDClickableOpacity
        accessibilityLabel={accessibilityLabel}
        baseTestID={testID}
        style={style}
        onClick={onPress}
      >
        {drawing}
      </LDClickableOpacity>
    );
  }
  return (
    <Box testId={testID} cx={style}>
      {drawing}
    </Box>
  );
}
