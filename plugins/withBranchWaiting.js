// @ts-check
const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withXcodeProject } = require('expo/config-plugins');

/**
 * On iPhones the service could answer before the script listens, and the link that started the app would be lost. With
 * this file it waits for the script.
 * @type {(config: import('expo/config').ExpoConfig) => import('expo/config').ExpoConfig}
 */
const withBranchWaiting = (config) =>
  withXcodeProject(config, (file) => {
    const { platformProjectRoot, projectName = '' } = file.modRequest;
    const filepath = join(projectName, 'branch.json');
    writeFileSync(join(platformProjectRoot, filepath), '{ "deferInitForPluginRuntime": true }\n');
    if (!file.modResults.hasFile(filepath))
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath,
        groupName: projectName,
        project: file.modResults,
        isBuildFile: true,
      });
    return file;
  });

module.exports = { withBranchWaiting };
