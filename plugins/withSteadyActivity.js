// @ts-check
const {
  AndroidConfig,
  withAndroidManifest,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');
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

/**
 * Screens are attached after their fields were laid out. Android takes a field there for one that is still to be laid
 * out, and asks no password manager before that happens. So it happens as soon as the field has the focus; any earlier,
 * and Android would ask twice. A field without a height is really still to come, and would lose the focus.
 */
const autofill = `    window.decorView.viewTreeObserver.addOnGlobalFocusChangeListener { _, field ->
      if (field is android.widget.EditText) field.post {
        if (!field.isLaidOut && field.height > 0) field.layout(field.left, field.top, field.right, field.bottom)
      }
    }`;

/**
 * Android 12 and 13 would hand their launch image to expo-splash-screen, which no longer takes it away once the app was
 * left. So they take it away by themselves, as soon as the first screen is drawn.
 */
const launchImage = `    if (android.os.Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()`;

/**
 * A field that gets the focus looks for its neighbours in a tree that the script may free meanwhile: this switch keeps
 * the tree. React Native 0.87 always does, and no longer has the switch. All others stay as they were loaded.
 */
const safeNeighbours = `    com.facebook.react.internal.featureflags.ReactNativeFeatureFlags.dangerouslyForceOverride(
      object : com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults() {
        override fun fixFindShadowNodeByTagRaceCondition() = true
      }
    )`;

const fields = (/** @type {import('expo/config').ExpoConfig} */ config) =>
  withMainApplication(config, (file) => {
    file.modResults.contents = after(file.modResults.contents, 'loadReactNative(this)', safeNeighbours);
    return file;
  });

/** Connecting a keyboard changes what Android calls "navigation". Without it, the app would start over. */
const keyboards = (/** @type {import('expo/config').ExpoConfig} */ config) =>
  withAndroidManifest(config, (file) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults);
    const changes = activity['android:configChanges'] ?? '';
    if (!changes.includes('navigation')) activity['android:configChanges'] = `${changes}|navigation`;
    return file;
  });

/** @type {(config: import('expo/config').ExpoConfig) => import('expo/config').ExpoConfig} */
module.exports = (config) =>
  withMainActivity(fields(keyboards(config)), (file) => {
    const start = 'class MainActivity : ReactActivity() {';
    const withMethods = after(after(file.modResults.contents, start, touches), start, newLink);
    const withLink = after(withMethods, 'fun onCreate(savedInstanceState: Bundle?) {', noOldLink);
    const withAutofill = after(withLink, 'super.onCreate(null)', autofill);
    file.modResults.contents = after(withAutofill, 'super.onCreate(null)', launchImage);
    return file;
  });
