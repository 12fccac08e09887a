import '@/app/polyfills';
import { createApp } from '@/app/createApp';
import { register } from '@/app/register';

register(createApp({ variant: 'linvov2', processesCrashReports: false }));
