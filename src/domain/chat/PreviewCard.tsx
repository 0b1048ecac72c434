import { useIntl } from 'react-intl';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useClock } from '@/kit/core/hooks/useClock';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { postedSinceMessage } from './linkPreview.messages';

export interface PreviewCardProps {
  title: string;
  description: string;
  subtext?: string;
  /** When the listing behind the link was posted: told where there is no subtext. */
  postDate?: string;
  imageUrl?: string;
  /** Text on the picture, such as "Sold". */
  imageOverlayText?: string;
  onClick?: () => void;
  cx?: Cx;
  testId?: string;
}

/** A preview of what a link in a text leads to. */
export function PreviewCard({
  title,
  description,
  subtext,
  postDate,
  imageUrl,
  imageOverlayText,
  onClick,
  cx,
  testId,
}: PreviewCardProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const postedSince = useClock(() => LDDateFormatter.formatFromNow(postDate));
  const lastLine = subtext || (postedSince && formatMessage(postedSinceMessage, { postedSince }));
  const look = [styles.root, cx];
  const content = (
    <>
      {imageUrl && (
        <Box>
          <Image src={imageUrl} cx={styles.picture} />
          {imageOverlayText && (
            <Box cx={styles.overlay}>
              <Text variant="tertiaryBody2" align="center" noWrap cx={styles.overlayText}>
                {imageOverlayText}
              </Text>
            </Box>
          )}
        </Box>
      )}
      <Box cx={styles.texts}>
        <Text variant="secondaryBody1" noWrap>
          {title}
        </Text>
        <Text variant="tertiaryBody2" numberOfLines={2}>
          {description}
        </Text>
        {lastLine ? (
          <Text variant="tertiaryBody2" color="secondary" noWrap>
            {lastLine}
          </Text>
        ) : null}
      </Box>
    </>
  );
  return onClick ? (
    <ButtonBase role="link" onClick={onClick} testId={testId} cx={look}>
      {content}
    </ButtonBase>
  ) : (
    <Box testId={testId} cx={look}>
      {content}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: shape.borderRadius,
    backgroundColor: palette.background.default,
  },
  picture: { width: 72, height: 72 },
  overlay: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    backgroundColor: `${palette.common.alwaysDark}b3`,
  },
  overlayText: { color: palette.common.alwaysLight },
  texts: { flex: 1, justifyContent: 'center', padding: spacing(1) },
}));
