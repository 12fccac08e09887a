import { DeviceUpkeep } from './setup/DeviceUpkeep';

/** A device that can be set up, switched, kept up to date and set up anew. */
export abstract class DeviceBase extends DeviceUpkeep {
  /** For a node that is set up anew at once: it has forgotten its network even if its answer got lost. */
  async nodeReset(): Promise<void> {
    await this.mesh.nodeReset().catch((error) => this.logger.warn('did not confirm its reset', error));
    this.handleNodeResetSuccess();
  }

  handleNodeResetSuccess(): void {
    this.deleteAllVirtual();
    this.note({ isModelKeyBound: false });
    this.note({ isProvisioned: false });
    this.boxConfiguration.clear();
    this.networkStore.connectionStore.didResetNode(this.id);
  }
}
