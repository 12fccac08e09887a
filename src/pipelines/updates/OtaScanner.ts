import { action, makeObservable, observableRef, override } from 'mobx';
import { Subscription } from 'rxjs';
import { Logger } from '@/core/logger/Logger';
import type { Peripheral } from '@/link/scan/Peripheral';
import type { ScanStore } from '@/link/scan/ScanStore';
import type { ScanTask } from '@/link/scan/ScanTask';
import { type ScanListContext, ScanUIController } from '@/link/scan/ScanUIController';
import { ServiceUUID, serviceUUIDMatches } from '@/link/scan/ServiceUUID';

const logger = new Logger('ota:scanner');

/** The devices around that wait for firmware, whatever network they belonged to. */
export class OtaScanner extends ScanUIController {
  scanTask: ScanTask | null = null;
  private advertisementSubscription = new Subscription();

  constructor(protected override readonly ctx: ScanListContext & { scanStore: ScanStore }) {
    super(ctx);
    makeObservable(this, { scanTask: observableRef, dataList: override, start: action });
  }

  override get dataList(): Peripheral[] {
    return [...this.peripherals];
  }

  start(): void {
    this.cancel();
    logger.debug('start scanning for ota devices');
    this.reset();
    const task = this.ctx.scanStore.scanTaskForTarget(
      { type: 'filter', filter: ({ serviceUUID }) => serviceUUIDMatches(serviceUUID, ServiceUUID.dfu) },
      'scan for devices in ota mode',
    );
    this.scanTask = task;
    this.advertisementSubscription = task.rxAdvertisements.subscribe((advertisement) =>
      this.handleScanAdvertisement(advertisement),
    );
    void task.start();
  }

  /** The list stays. */
  cancel(): void {
    logger.debug('cancel scanning for ota devices');
    this.advertisementSubscription.unsubscribe();
    this.scanTask?.cancel();
  }
}
