/** Generates the native projects without any vendor's key and with all of them, in a folder that is thrown away. */
import assert from 'node:assert';
import { execFile } from 'node:child_process';
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { vendors } from '../vendors.config.js';

const bundleId = 'com.example.shop';
const root = mkdtempSync(join(tmpdir(), 'shop-native-'));

const dummyKeys = {
  ...Object.fromEntries(vendors.map(({ setting }) => [setting, `dummy${setting}`])),
  FACEBOOK_CLIENT_TOKEN: 'dummy',
  GOOGLE_SERVICES_DIR: './google',
};

const lasting = [
  // Without these an iPhone ends the app, at its start or when a page asks for the camera, or Apple refuses it.
  'EXExpoAppSceneDelegate',
  ...['Camera', 'Motion', 'PhotoLibrary', 'PhotoLibraryAdd'].flatMap((use) => [
    `NS${use}UsageDescription</key>`,
    `NS${use}UsageDescription =`,
  ]),
  // Without these Android loses tapped links, the last words of texts, and a web page's photo.
  'setIntent(intent)',
  '"android:useBoundsForWidth"',
  'android.media.action.IMAGE_CAPTURE',
  // Without these Android's pickers write white on white, no password manager is asked, and a keyboard that is connected
  // starts the app over.
  '"AppTheme" parent="Theme.AppCompat.Light.NoActionBar"',
  '"android:forceDarkAllowed" tools:targetApi="29">false',
  'addOnGlobalFocusChangeListener',
  '|navigation',
  // Without these some Androids keep the launch image for ever, and die at a tap into a field.
  'clearOnExitAnimationListener()',
  'fixFindShadowNodeByTagRaceCondition() = true',
  // Without these Play hides the app from phones that lack one of them.
  ...['camera', 'camera.autofocus', 'microphone', 'location'].map(
    (part) => `"android.hardware.${part}" android:required="false"`,
  ),
];

/** Stores want a reason for them, and an app whose videos are silent has none. */
const refused = [/android\.permission\.FOREGROUND_SERVICE/, /<string>audio<\/string>/];

/** What shows in a native project when a vendor is in it, by the vendor's setting. */
const traces: Readonly<Record<string, readonly string[]>> = {
  FACEBOOK_APP_ID: [
    'com.facebook.sdk.ApplicationId',
    'FacebookAppID',
    'AutoLogAppEventsEnabled" android:value="true"',
    'AutoLogAppEventsEnabled</key>\n    <true/>',
    'FBSDKCoreKit',
  ],
  APPLE_TEAM_ID: ['com.apple.developer.applesignin'],
  APPLE_PAY_MERCHANT_ID: ['in-app-payments</key>', '<string>dummyAPPLE_PAY_MERCHANT_ID</string>'],
  APP_GROUPS: ['dummyAPP_GROUPS'],
  GOOGLE_MAPS_KEY: ['com.google.android.geo.API_KEY'],
  GOOGLE_SERVICES_DIR: ['com.google.gms.google-services', 'FirebaseApp.configure()'],
  BRANCH_KEY: [
    'io.branch.sdk.BranchKey',
    'branch_key',
    'branch.json in Resources',
    '"deferInitForPluginRuntime": true',
  ],
  MOENGAGE_APP_ID: [
    'MoEInitializer',
    'MoEngageInitializer',
    'MoEFireBaseMessagingService',
    'firebase-messaging',
    'R.drawable.push_icon',
    '"com.moengage:inbox-core:3.3.0"',
    '"com.moengage:plugin-base-inbox:4.2.0"',
  ],
  ONESIGNAL_APP_ID: ['aps-environment'],
  BUGSNAG_KEY: [
    'Bugsnag.start(this)',
    'Bugsnag.start()',
    'com.bugsnag.android.API_KEY',
    'export SOURCEMAP_FILE=',
  ],
  APP_TRACKING: [
    'NSUserTrackingUsageDescription',
    'permission.AD_ID',
    'AdvertiserIDCollectionEnabled" android:value="true"',
    'AdvertiserIDCollectionEnabled</key>\n    <true/>',
  ],
};

/** Gives the text of both projects. */
async function generate(name: string, keys: Readonly<Record<string, string>>): Promise<string> {
  const project = join(root, name);
  mkdirSync(join(project, 'google'), { recursive: true });
  for (const path of ['package.json', 'app.config.js', 'vendors.config.js', 'plugins'])
    cpSync(path, join(project, path), { recursive: true });
  for (const path of ['node_modules', 'src', 'modules'])
    symlinkSync(resolve(path), join(project, path), 'junction');
  writeFileSync(join(project, 'google/google-services.json'), '{}');
  writeFileSync(
    join(project, 'google/GoogleService-Info.plist'),
    `<plist version="1.0"><dict><key>BUNDLE_ID</key><string>${bundleId}</string></dict></plist>`,
  );
  const noKeys = Object.fromEntries(vendors.map(({ setting }) => [setting, '']));
  await promisify(execFile)(
    process.execPath,
    [resolve('node_modules/expo/bin/cli'), 'prebuild', '--no-install'],
    {
      cwd: project,
      env: {
        ...process.env,
        CI: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        CONCEPT: 'orvella',
        APP_BUNDLE_ID: bundleId,
        ...noKeys,
        ...keys,
      },
    },
  );
  return ['android', 'ios']
    .flatMap((phone) =>
      readdirSync(join(project, phone), { recursive: true, encoding: 'utf8' })
        .filter((file) =>
          /(Podfile|\.(gradle|json|xml|kt|swift|plist|strings|entitlements|pbxproj|env))$/.test(file),
        )
        .map((file) => readFileSync(join(project, phone, file), 'utf8')),
    )
    .join('\n');
}

/** Xcode builds no part of the app for iPhones that are much older than the app's own. */
function checkOldestPhone(projects: string): void {
  const targets = new Set(projects.match(/IPHONEOS_DEPLOYMENT_TARGET = [^;]+/g));
  assert.equal(targets.size, 1, `The iPhone's app and its parts differ: ${[...targets].join(', ')}`);
}

async function autolinking(command: string, phone: string) {
  const args = [resolve('node_modules/expo/bin/autolinking'), command, '--platform', phone, '--json'];
  return JSON.parse((await promisify(execFile)(process.execPath, args)).stdout);
}

/** The app's own modules are found, and by the names under which they are left out. */
async function checkOwnModules(): Promise<void> {
  const linked = await Promise.all(['android', 'apple'].map((phone) => autolinking('resolve', phone)));
  const found = linked.flatMap(({ modules }) => modules).map(({ packageName }) => packageName);
  // The Finder leaves files of its own.
  for (const entry of readdirSync('modules', { withFileTypes: true }))
    if (entry.isDirectory()) assert(found.includes(entry.name), `modules/${entry.name} is never linked`);
}

/** Without these lines CocoaPods finds no versions that fit together, or Xcode no headers. */
function checkInbox(): void {
  const name = 'react-native-moengage-inbox/ReactNativeMoEngageInbox.podspec';
  // The projects share the packages of this folder.
  const podspec = readFileSync(join('node_modules', name), 'utf8');
  for (const line of [
    `"MoEngagePluginInbox",'3.3.2'`,
    'dependency "ReactNativeMoEngage"',
    'public_header_files = "ios/**/*.h"',
    'module_map = false',
  ])
    assert(podspec.includes(line), `${name} lacks ${line}`);
}

async function check(): Promise<void> {
  const [bare, full] = await Promise.all([
    generate('bare', {}),
    generate('full', dummyKeys),
    checkOwnModules(),
  ]);
  checkInbox();
  for (const trace of lasting)
    assert(bare.includes(trace) && full.includes(trace), `The projects lack "${trace}"`);
  for (const trace of refused) assert(!trace.test(bare) && !trace.test(full), `The projects hold ${trace}`);
  checkOldestPhone(full);
  for (const { setting, packages } of vendors) {
    for (const trace of traces[setting] ?? []) {
      assert(!bare.includes(trace), `Without ${setting} the projects still hold "${trace}"`);
      assert(full.includes(trace), `With ${setting} the projects lack "${trace}"`);
    }
    // Each phone names what it leaves out twice.
    for (const name of packages) {
      const exclusions = (text: string) =>
        text.split('\n').filter((line) => line.includes('exclude') && line.includes(`'${name}'`));
      assert.equal(exclusions(bare).length, 4, `Without ${setting}, ${name} is still linked`);
      assert.equal(exclusions(full).length, 0, `With ${setting}, ${name} is left out`);
    }
  }
  console.log('The native projects are generated without keys and with them.');
}

check()
  .catch((error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  })
  .finally(() => rmSync(root, { recursive: true, force: true }));
