const { withMainActivity } = require('expo/config-plugins');

const START = '    super.onCreate(null)\n';

/** A plain start takes the place of the link or notification that has been used. */
const forget = `    // Android hands over again what has once started the app: when it draws a running one anew, as for another text
    // size, and when people open a closed one from their recent apps.
    val isFromRecents = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) {
      intent = Intent(Intent.ACTION_MAIN).addCategory(Intent.CATEGORY_LAUNCHER)
    }
`;

const remember = `
  override fun onNewIntent(intent: Intent) {
    // An app that Android had ended gets it before it is resumed, and Branch would end it again.
    window.decorView.post {
      // The app's script may still be loading: it asks for the link later.
      setIntent(intent)
      super.onNewIntent(intent)
    }
  }
`;

const IMPORT = 'import android.os.Build\n';

/**
 * Lets each link and notification open its page once on Android. One that brings back an app which Android had ended
 * meanwhile would otherwise be lost, and the one before it opened again.
 */
module.exports = (config) =>
  withMainActivity(config, (result) => {
    const { contents } = result.modResults;
    if (contents.includes(forget)) return result;
    for (const line of [START, IMPORT]) {
      if (!contents.includes(line)) throw new Error(`Android's main activity no longer has ${line}`);
    }
    result.modResults.contents = contents
      .replace(IMPORT, `import android.content.Intent\n${IMPORT}`)
      .replace(`${START}  }\n`, `${forget}${START}  }\n${remember}`);
    return result;
  });
