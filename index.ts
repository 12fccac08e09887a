import '@/app/polyfills';
import { start } from '@/app/start';

start({ variant: 'linvov2', processesCrashReports: false });
