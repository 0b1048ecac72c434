import { NetworkConnectionLostOutlined } from '../icons/NetworkConnectionLostOutlined';
import { Warning } from '../icons/Warning';
import { Quillot } from '../Quillot';
import { makeStyles } from '../theme/makeStyles';

export type ErrorIconName = 'network' | 'vesskin' | 'warning';

export function ErrorIcon({ name }: { name: ErrorIconName }) {
  const styles = useStyles();
  const icons = {
    network: <NetworkConnectionLostOutlined testId="Network" color="error" cx={styles.icon} />,
    vesskin: <Quillot testId="Quillot" variant="error" />,
    warning: <Warning testId="Warning" color="error" cx={styles.icon} />,
  };
  return icons[name];
}

const useStyles = makeStyles(() => ({ icon: { width: 48, height: 48 } }));
