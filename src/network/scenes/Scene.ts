import { SceneUIController } from './SceneUIController';

export class Scene extends SceneUIController {}
