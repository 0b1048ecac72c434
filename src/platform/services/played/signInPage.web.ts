const styles = `
.ld-sign-in { box-sizing: border-box; width: min(440px, 100vw); height: min(720px, 100dvh); max-width: none;
  max-height: none; padding: 0; border: 0; border-radius: 16px; overflow: hidden; background: #fff }
.ld-sign-in::backdrop { background: rgb(10 20 22 / 60%) }
.ld-sign-in iframe { width: 100%; height: 100%; border: 0 }`;

const TITLE = 'Sign in';

/** The page stands in a frame over the whole app; a window of its own would be taken for an advertisement. */
export const showSignInPage = (url: string): Promise<void> =>
  new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    dialog.className = 'ld-sign-in';
    dialog.setAttribute('aria-label', TITLE);
    const look = Object.assign(document.createElement('style'), { textContent: styles });
    const frame = Object.assign(document.createElement('iframe'), { src: url, title: TITLE });
    dialog.append(look, frame);

    const onMessage = ({ source, data }: MessageEvent) => {
      if (source === frame.contentWindow && data?.lindoraPage === 'message') dialog.close();
    };
    globalThis.addEventListener('message', onMessage);
    dialog.addEventListener('keydown', (event) => {
      if (event.key !== 'Escape') return;
      // The back key belongs to the page as long as it is open, not to the screen below it.
      event.preventDefault();
      event.stopPropagation();
      dialog.close();
    });
    dialog.addEventListener('close', () => {
      globalThis.removeEventListener('message', onMessage);
      dialog.remove();
      resolve();
    });
    document.body.append(dialog);
    dialog.showModal();
  });
