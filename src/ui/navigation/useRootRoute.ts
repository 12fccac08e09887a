/*
 * Reads the route of the calling page with the params that its flow declares for it. The typed
 * hooks fix the list of routes and leave the page's name to the caller; they all end in the
 * library's `useRoute`. The name is a promise to the compiler: a wrong one compiles and yields
 * params of the wrong type.
 */
import { type ParamListBase, type RouteProp, useRoute } from '@react-navigation/native';
import type { CloudFlowRoutes } from '@/screens/cloud/routes';
import type { DebugFlowRoutes } from '@/screens/debug/routes';
import type { GroupFlowRoutes } from '@/screens/groups/routes';
import type { ScheduleFlowRoutes } from '@/screens/schedules/routes';
import type { SettingsFlowRoutes } from '@/screens/settings/routes';
import type { SwitchAndRemoteFlowRoutes } from '@/screens/switch-config/routes';
import type { RootRoutes } from './RootRoutes';

/**
 * TypeScript wants both type arguments or none, so the hooks below wrap this one to fix `Routes`
 * and leave `Name` open. Without a name, the params are a union over the whole list.
 */
const useTypedRoute = <Routes extends ParamListBase, Name extends keyof Routes>() =>
  useRoute<RouteProp<Routes, Name>>();

/** The page that calls it, with its params: `useRootRoute<'GroupScreen'>()`. */
export const useRootRoute = <Name extends keyof RootRoutes>() => useTypedRoute<RootRoutes, Name>();
export const useSettingsRoute = <Name extends keyof SettingsFlowRoutes>() =>
  useTypedRoute<SettingsFlowRoutes, Name>();
export const useScheduleRootRoute = <Name extends keyof ScheduleFlowRoutes>() =>
  useTypedRoute<ScheduleFlowRoutes, Name>();
export const useGroupRootRoute = <Name extends keyof GroupFlowRoutes>() =>
  useTypedRoute<GroupFlowRoutes, Name>();
export const useSwitchAndRemoteRoute = <Name extends keyof SwitchAndRemoteFlowRoutes>() =>
  useTypedRoute<SwitchAndRemoteFlowRoutes, Name>();
export const useCloudRoute = <Name extends keyof CloudFlowRoutes>() => useTypedRoute<CloudFlowRoutes, Name>();
export const useDebugRootRoute = <Name extends keyof DebugFlowRoutes>() =>
  useTypedRoute<DebugFlowRoutes, Name>();

/** Whether the device page was opened as a sheet, from a scene. */
export const useIsDeviceScreenModal = (): boolean => useRoute().name === 'DeviceScreenModal';
