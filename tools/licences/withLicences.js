const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');
const { licencesIn } = require('./licences');

const FILE = 'licences.txt';

/** Phone builds hold the licences of the packages that they are made of. */
module.exports = (config) => withLicencesInBundle(withLicencesInAssets(config));

const withLicencesInAssets = (config) =>
  withDangerousMod(config, [
    'android',
    (config) => {
      const { projectRoot, platformProjectRoot } = config.modRequest;
      const assets = join(platformProjectRoot, 'app/src/main/assets');
      mkdirSync(assets, { recursive: true });
      writeFileSync(join(assets, FILE), licencesIn(projectRoot));
      return config;
    },
  ]);

const withLicencesInBundle = (config) =>
  withXcodeProject(config, (config) => {
    const { projectRoot, platformProjectRoot } = config.modRequest;
    writeFileSync(join(platformProjectRoot, FILE), licencesIn(projectRoot));
    IOSConfig.XcodeUtils.ensureGroupRecursively(config.modResults, 'Resources');
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: FILE,
      groupName: 'Resources',
      project: config.modResults,
      isBuildFile: true,
    });
    return config;
  });
