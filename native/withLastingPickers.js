const { withMainActivity } = require('expo/config-plugins');

const START = 'class MainActivity : ReactActivity() {\n';

const end = `  override fun onDestroy() {
    // When Android draws a running app anew, the next activity is there before Expo hears of this one's end.
    reactHost?.onHostDestroy(this)
    super.onDestroy()
  }

`;

/**
 * Lets people pick photos and files also after Android has drawn the running app anew, as for another text size. Expo would
 * go on with the activity that is gone, and open no picker until the app is started again.
 */
module.exports = (config) =>
  withMainActivity(config, (result) => {
    const { contents } = result.modResults;
    if (contents.includes(end)) return result;
    if (!contents.includes(START)) throw new Error(`Android's main activity no longer has ${START}`);
    result.modResults.contents = contents.replace(START, START + end);
    return result;
  });
