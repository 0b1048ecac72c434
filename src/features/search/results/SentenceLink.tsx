import { Button, type ButtonProps } from '@/kit/core/Button';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** A button that reads as a word of the sentence around it. */
export function SentenceLink(props: Pick<ButtonProps, 'onClick' | 'testId' | 'children'>) {
  const styles = useStyles();
  return <Button {...props} variant="flat" size="small" cx={styles.link} />;
}

const useStyles = makeStyles(() => ({ link: { minWidth: 0, padding: 0, paddingHorizontal: 0 } }));
