import type { NavigatorScreenParams } from '@react-navigation/native';

/** What a flow takes: nothing, and it starts with its first page, or `screen` and `params` of one of its pages. */
export type FlowParams<Routes extends object> = NavigatorScreenParams<Routes> | undefined;
