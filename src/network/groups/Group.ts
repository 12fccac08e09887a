import { GroupUIController } from './GroupUIController';

export class Group extends GroupUIController {}
