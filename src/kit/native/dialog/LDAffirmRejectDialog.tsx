import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '@/kit/core/Box';
import type { SvgIconComponent } from '@/kit/core/icons/createSvgIcon';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type LocalSVGSource, resizeIcon } from '../icons/createLDIcon';
import { LDButton } from '../LDButton';
import { LDSVG } from '../LDSVG';
import { LDDialog } from './LDDialog';

export interface LDAffirmRejectDialogProps {
  title: string;
  body?: string;
  icon?: LocalSVGSource | SvgIconComponent;
  /** Stands under the body. */
  extraGuide?: ReactNode;
  affirmText: string;
  /** Without it there is no second button. */
  rejectText?: string;
  onAffirm: () => void;
  onReject?: () => void;
  baseTestID?: string;
}

/** A question with two answers, or a notice with one. */
export function LDAffirmRejectDialog({
  title,
  body,
  icon: Icon,
  extraGuide,
  affirmText,
  rejectText,
  onAffirm,
  onReject,
  baseTestID = 'ucl',
}: LDAffirmRejectDialogProps) {
  const styles = useStyles();
  const testID = `${baseTestID}.affirm-reject-dialog`;
  return (
    <LDDialog testId={testID}>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.content}>
        {Icon && ('SVG' in Icon ? <LDSVG localSVG={resizeIcon(Icon, 48)} /> : <Icon cx={styles.icon} />)}
        <Text component="h1" variant="h5" align="center" testId={`${testID}.title`}>
          {title}
        </Text>
        {body ? (
          <Text align="center" testId={`${testID}.body`}>
            {body}
          </Text>
        ) : null}
        {extraGuide}
      </ScrollView>
      <Box cx={styles.buttons}>
        {rejectText ? (
          <Box cx={styles.button}>
            <LDButton
              title={rejectText}
              buttonType="tertiary"
              onClick={onReject}
              baseTestID={`${testID}.reject`}
            />
          </Box>
        ) : null}
        <Box cx={styles.button}>
          <LDButton title={affirmText} onClick={onAffirm} baseTestID={`${testID}.affirm`} />
        </Box>
      </Box>
    </LDDialog>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** A long text scrolls, and the buttons stay in reach. */
  scroller: { flexGrow: 0, flexShrink: 1 },
  content: { alignItems: 'center', gap: spacing(2), padding: spacing(4, 4, 2) },
  icon: { width: 48, height: 48 },
  buttons: { flexDirection: 'row', gap: spacing(1), padding: spacing(2) },
  button: { flex: 1, justifyContent: 'center' },
}));
