import { Result } from 'effect';
import { DeviceUpkeep } from './DeviceUpkeep';

/** Sends the node out of the network. */
export abstract class DeviceReset extends DeviceUpkeep {
  /** The phone reaches the network through this very device. */
  get isConnected(): boolean {
    if (!this.isRealDevice) return false;
    const state = this.network.uiConnectionTask?.connectionState;
    if (state?.type !== 'connected') return false;
    const { macBytes, id } = state.peripheral;
    const { kvo_node } = this.node;
    return macBytes ? macBytes === kvo_node.macBytes : id === kvo_node.proxyBleAddress;
  }

  /**
   * Resets the node, and rejects while it may still belong to the network. It has left when it says so, or when
   * the phone's connection to it ends: a node that starts anew may not get round to an answer.
   */
  async leaveNetwork(): Promise<void> {
    const wasConnected = this.node.primaryDevice?.isConnected;
    const answer = await this.meshNodeReset();
    const hasDropped = wasConnected && !this.node.primaryDevice?.isConnected;
    if (Result.isFailure(answer) && !hasDropped) throw answer.failure;
    this.handleNodeResetSuccess();
  }

  /** For a node that is set up anew at once, and that forgets its former network whatever it answers. */
  async nodeReset(): Promise<void> {
    await this.meshNodeReset();
    this.handleNodeResetSuccess();
  }

  handleNodeResetSuccess(): void {
    this.deleteAllVirtual();
    this.setModelKeyBound(false);
    this.setIsProvisioned(false);
    this.boxConfiguration.clear();
    this.networkStore.connectionStore.didResetNode(this.id);
  }
}
