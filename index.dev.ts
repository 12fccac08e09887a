import '@/app/polyfills';
import { start } from '@/app/start';

start({ variant: 'linvodev', processesCrashReports: true });
