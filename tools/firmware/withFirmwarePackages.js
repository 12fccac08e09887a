const { cpSync, readdirSync } = require('node:fs');
const { join, relative } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

const PACKAGES = 'public/firmware';

/** Puts the firmware packages where phones look for them: the asset folder of Android, the bundle of iOS. */
module.exports = (config) => withPackagesInBundle(withPackagesInAssets(config));

const withPackagesInAssets = (config) =>
  withDangerousMod(config, [
    'android',
    (config) => {
      const { projectRoot, platformProjectRoot } = config.modRequest;
      cpSync(join(projectRoot, PACKAGES), join(platformProjectRoot, 'app/src/main/assets'), {
        recursive: true,
      });
      return config;
    },
  ]);

const withPackagesInBundle = (config) =>
  withXcodeProject(config, (config) => {
    const { modRequest, modResults: project } = config;
    const folder = join(modRequest.projectRoot, PACKAGES);
    IOSConfig.XcodeUtils.ensureGroupRecursively(project, 'Resources');
    for (const name of readdirSync(folder)) {
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath: relative(modRequest.platformProjectRoot, join(folder, name)),
        groupName: 'Resources',
        project,
        isBuildFile: true,
      });
    }
    return config;
  });
