/*
 * Answers health messages with the state of the device at that moment. The faults come from the
 * battery setting at each question, so testing and clearing change nothing and just report it.
 * Attention is kept as the time at which it ends, so what is left shrinks with the device's clock
 * and needs no countdown.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { HealthFaultValue } from '@/bluetooth-mesh/values/HealthFaultValue';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour } from '../Behaviour';

/** Tells what is wrong with the device, and lets it draw attention, which keeps battery devices awake. */
export class HealthServer implements Behaviour {
  readonly models = [ModelId.mesh.HEALTH_SERVER];
  private attentionEnd = 0;

  constructor(private readonly device: Appliance) {}

  readonly answers: Answers = {
    HealthFaultGet: ({ companyId }) => Messages.HealthFaultStatus(0, companyId, this.faults),
    HealthFaultTest: ({ id, companyId }) => Messages.HealthFaultStatus(id, companyId, this.faults),
    HealthFaultClear: ({ companyId }) => Messages.HealthFaultStatus(0, companyId, this.faults),
    HealthAttentionGet: () => Messages.HealthAttentionStatus(this.attention),
    HealthAttentionSet: ({ seconds }) => {
      // A new request replaces the running one, and 0 seconds ends it.
      this.attentionEnd = this.device.clock.now + seconds * 1000;
      this.device.host.drawAttention?.(seconds);
      return Messages.HealthAttentionStatus(seconds);
    },
  };

  /** Seconds for which the device goes on drawing attention. */
  private get attention(): number {
    // A started second counts in full: 1200 ms left are 2 seconds. An end in the past gives 0.
    return Math.max(0, Math.ceil((this.attentionEnd - this.device.clock.now) / 1000));
  }

  private get faults(): HealthFaultValue[] {
    return this.device.settings.isBatteryLow ? [HealthFaultValue.BatteryLowWarning] : [];
  }
}
