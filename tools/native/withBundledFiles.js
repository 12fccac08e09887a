const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

function writeAll(files, folder) {
  mkdirSync(folder, { recursive: true });
  for (const [name, content] of files) writeFileSync(join(folder, name), content);
}

/**
 * Puts files where phones look for them: the asset folder of Android, the bundle of iOS. `filesOf` gets the root of the
 * project, and answers their names and contents.
 */
exports.withBundledFiles = (config, filesOf) =>
  withFilesInBundle(withFilesInAssets(config, filesOf), filesOf);

const withFilesInAssets = (config, filesOf) =>
  withDangerousMod(config, [
    'android',
    (config) => {
      const { projectRoot, platformProjectRoot } = config.modRequest;
      writeAll(filesOf(projectRoot), join(platformProjectRoot, 'app/src/main/assets'));
      return config;
    },
  ]);

const withFilesInBundle = (config, filesOf) =>
  withXcodeProject(config, (config) => {
    const { modRequest, modResults: project } = config;
    const files = filesOf(modRequest.projectRoot);
    writeAll(files, modRequest.platformProjectRoot);
    IOSConfig.XcodeUtils.ensureGroupRecursively(project, 'Resources');
    for (const [filepath] of files) {
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath,
        groupName: 'Resources',
        project,
        isBuildFile: true,
      });
    }
    return config;
  });
