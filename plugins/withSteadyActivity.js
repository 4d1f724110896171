// @ts-check
const { withMainActivity } = require('expo/config-plugins');
const { after } = require('./withNativeStart');

/**
 * When the system has ended the app in the background, Android starts it again with the link that had opened it the
 * first time. The script comes too late for the newer link, and asks the activity for its intent.
 */
const newLink = `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;
/** Of an activity that comes back, or that is opened from the list of recent apps. The extras stay: pushes read them. */
const noOldLink = `    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null`;

/** Lifting one of two fingers from a scrolling page can throw: React Native 0.87 catches it by itself. */
const touches = `  override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (ignored: IllegalArgumentException) {
      false
    }
`;

/** @type {(config: import('expo/config').ExpoConfig) => import('expo/config').ExpoConfig} */
module.exports = (config) =>
  withMainActivity(config, (file) => {
    const start = 'class MainActivity : ReactActivity() {';
    const withMethods = after(after(file.modResults.contents, start, touches), start, newLink);
    file.modResults.contents = after(withMethods, 'fun onCreate(savedInstanceState: Bundle?) {', noOldLink);
    return file;
  });
