import '@/app/polyfills';
import { createApp } from '@/app/createApp';
import { register } from '@/app/register';

register(createApp({ variant: 'linvodev', processesCrashReports: true }));
