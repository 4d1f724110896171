// @ts-check
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');

/** Adds a line after the first that holds `mark`, unless an earlier prebuild has. */
function after(/** @type {string} */ code, /** @type {string} */ mark, /** @type {string} */ line) {
  if (code.includes(line)) return code;
  if (!code.includes(mark)) throw new Error(`"${mark}" is no longer in the template`);
  const end = code.indexOf('\n', code.indexOf(mark));
  return `${code.slice(0, end)}\n${line}${code.slice(end)}`;
}

/**
 * Starts a vendor's library as the app's process does, before any script runs.
 * @param {import('expo/config').ExpoConfig} config
 * @param {{ kotlin: string, swift: string, swiftModules: string[] }} start
 */
function withNativeStart(config, { kotlin, swift, swiftModules }) {
  const android = withMainApplication(config, (file) => {
    file.modResults.contents = after(file.modResults.contents, 'super.onCreate()', `    ${kotlin}`);
    return file;
  });
  return withAppDelegate(android, (file) => {
    const started = after(file.modResults.contents, ') -> Bool {', `    ${swift}`);
    file.modResults.contents = swiftModules.reduce(
      (code, name) => after(code, 'import React', `import ${name}`),
      started,
    );
    return file;
  });
}

module.exports = { after, withNativeStart };
