import { useMemo } from 'react';
import { Logger, type LogLevel } from '@/core/logger/Logger';

/** The logger of a component. */
export const useLogger = (component: string, level: LogLevel = 'debug'): Logger =>
  useMemo(() => new Logger(`comp:${component}`, { level }), [component, level]);
