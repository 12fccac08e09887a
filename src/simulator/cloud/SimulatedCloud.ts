import { buildSettings } from '@/core/environment/buildSettings';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { PhoneSwitch } from '../phone/PhoneSwitch';
import { AutoSetup } from './AutoSetup';
import { type CloudFault, CloudFaults } from './CloudFaults';
import type { CloudRequest, CloudResponse, CloudService } from './CloudRequest';
import { LinvoCloud } from './LinvoCloud';

/** Everything that the app reaches over the internet. */
export class SimulatedCloud {
  /** The phone's connection to the internet. */
  readonly internet = new PhoneSwitch();
  readonly autoSetup = new AutoSetup(buildSettings.autoSetup.url);
  readonly linvo = new LinvoCloud(globalThis.window && openKeyValueStore('simulated-cloud'));
  private readonly services: readonly CloudService[] = [this.autoSetup.answer, this.linvo.answer];
  private readonly faults = new CloudFaults();

  /** Makes calls go wrong. Answers the function that mends it. */
  fail(fault: CloudFault): () => void {
    return this.faults.add(fault);
  }

  /** Answers nothing while the phone is offline, and for hosts that nobody knows. */
  async handle(request: CloudRequest): Promise<CloudResponse | undefined> {
    if (!this.internet.isTurnedOn) return undefined;
    const fault = this.faults.meet(request);
    if (fault?.does === 'refuse') return { status: fault.status ?? 500 };
    const response = await this.answer(request);
    if (fault?.does === 'hang') await fault.mended;
    if (fault?.does !== 'lose the answer') return response;
    return fault.status === undefined ? undefined : { status: fault.status };
  }

  private async answer(request: CloudRequest): Promise<CloudResponse | undefined> {
    for (const service of this.services) {
      const response = await service(request);
      if (response) return response;
    }
    return undefined;
  }
}

export const simulatedCloud = new SimulatedCloud();
