/*
 * Gathers the Slovak text sections, one module each, into a single object and exports it as the
 * default. The imported names double as the section keys, so a lookup goes from section to nested
 * key to string. `Catalogue` comes in as a type only; it is used for checking and leaves nothing
 * behind at run time.
 */
import type { Catalogue } from '../Catalogue';
import admin from './admin';
import advanced_device_settings from './advanced_device_settings';
import advanced_settings from './advanced_settings';
import alert from './alert';
import appstore from './appstore';
import changelog from './changelog';
import cloud from './cloud';
import common from './common';
import dashboard from './dashboard';
import data from './data';
import device from './device';
import device_config from './device_config';
import device_reset from './device_reset';
import device_settings from './device_settings';
import device_update from './device_update';
import devices_category from './devices_category';
import enocean from './enocean';
import favorites from './favorites';
import gateway from './gateway';
import group from './group';
import group_management from './group_management';
import group_selection from './group_selection';
import help from './help';
import home from './home';
import internal from './internal';
import intro from './intro';
import migration from './migration';
import network_add_device from './network_add_device';
import network_import from './network_import';
import network_manager from './network_manager';
import network_optimization from './network_optimization';
import network_project from './network_project';
import network_settings from './network_settings';
import networks from './networks';
import permissions from './permissions';
import power_settings from './power_settings';
import provisioning from './provisioning';
import room from './room';
import scene from './scene';
import schedule from './schedule';
import settings from './settings';
import setup from './setup';
import symbols from './symbols';
import tab from './tab';

/**
 * Shorthand properties make each import name a key, so renaming an import also renames the section
 * that callers look up. `satisfies` makes compilation fail when a section required by `Catalogue`
 * is absent, when a key unknown to it is added, or when a section has the wrong shape. The order
 * of the entries has no effect on lookups by key.
 */
const sk = {
  admin,
  advanced_device_settings,
  advanced_settings,
  alert,
  changelog,
  cloud,
  common,
  dashboard,
  data,
  device,
  device_config,
  device_settings,
  device_update,
  devices_category,
  favorites,
  gateway,
  group,
  group_management,
  group_selection,
  help,
  home,
  intro,
  network_add_device,
  network_import,
  network_manager,
  network_optimization,
  network_project,
  network_settings,
  networks,
  permissions,
  power_settings,
  provisioning,
  room,
  scene,
  settings,
  migration,
  setup,
  symbols,
  tab,
  internal,
  schedule,
  enocean,
  device_reset,
  appstore,
} satisfies Catalogue;

/**
 * `sk` keeps the type inferred from its sections, because `satisfies` checks against `Catalogue`
 * without replacing that type.
 */
export default sk;
