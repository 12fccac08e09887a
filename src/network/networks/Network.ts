import { NetworkUIController } from './NetworkUIController';

export class Network extends NetworkUIController {}
