import { useState } from 'react';
import { useIntl } from 'react-intl';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Collapse } from '@/kit/core/content/Collapse';
import { HTMLContent } from '@/kit/core/content/HTMLContent';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDActionDownChevron } from '@/kit/native/icons/LDActionDownChevron';
import { LDActionUpChevron } from '@/kit/native/icons/LDActionUpChevron';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { acceptTermsMessages as messages } from './acceptTerms.messages';

export const TERMS_FLEX_ROW_HEIGHT = 56;

/** The terms behind a row that folds them in and out. */
export function TermsText({ terms }: { terms: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [isExpanded, setIsExpanded] = useState(false);

  return (
    <>
      <ButtonBase
        aria-expanded={isExpanded}
        onClick={() => setIsExpanded(!isExpanded)}
        cx={styles.row}
        testId="accept-terms-screen.terms-of-service"
      >
        <LDText>{formatMessage(messages.terms)}</LDText>
        <LDSVG localSVG={isExpanded ? LDActionUpChevron : LDActionDownChevron} tint="primary" />
      </ButtonBase>
      <Collapse in={isExpanded}>
        <HTMLContent content={terms} />
      </Collapse>
    </>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  row: {
    minHeight: TERMS_FLEX_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.divider,
  },
}));
