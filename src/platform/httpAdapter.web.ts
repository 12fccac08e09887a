import type { AxiosAdapter } from 'axios';
import { cloudAdapter } from '@/simulator/cloud/cloudAdapter';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';

export const httpAdapter: AxiosAdapter | undefined = cloudAdapter(simulatedCloud);
