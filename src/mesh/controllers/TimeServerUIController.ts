/*
 * Keeps the clock and time zone that a device last reported and, in the setup variant, its time
 * role. A clock reading is stored beside the local time at which it was handled, since it is out
 * of date from then on. The get methods only ask; the state changes when the status passes through
 * processMeshMessage.
 */
import { makeObservable, observable, observableRef } from 'mobx';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { TaiSeconds } from '@/bluetooth-mesh/values/meshTime';
import type { MeshDbModel } from '../nodes/MeshDbModel';
import { ModelUIController } from './ModelUIController';

/** The clock of a device, as it was when it last told. */
export interface HeardTime {
  /**
   * The local clock when the message was handled. Compared with time it shows how far the device
   * is off: 12:00:00 here and 12:00:03 there means about three seconds ahead.
   */
  updatedAt: Date;
  time: Date;
}

export class TimeServerUIController extends ModelUIController {
  time: HeardTime | undefined;
  timezoneState: Message<'TimeZoneStatus'> | undefined;

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, {
      time: observableRef,
      timezoneState: observableRef,
    });
  }

  /** In quarter hours. */
  get currentTimezoneOffset(): number | undefined {
    // A value of 8 is two hours. It is undefined until a time zone status has come.
    return this.timezoneState?.timezoneOffsetCurrent;
  }

  getTime = () => this.request(Messages.TimeGet(), 'Failed to send time get');

  protected override processMeshMessage(message: AccessMessage): void {
    if (Messages.isTimeStatus(message)) {
      const { taiSeconds, rest } = message;
      // Subseconds are 256ths of a second, so 128 gives 500 milliseconds and 255 gives 996. A
      // status without the rest counts as a whole second.
      const milliseconds = Math.floor(((rest?.subseconds ?? 0) * 1000) / 256);
      const time = new Date(TaiSeconds.toDate(taiSeconds).getTime() + milliseconds);
      this.logger.debug('Updating time state', time);
      this.time = { updatedAt: new Date(), time };
    } else if (Messages.isTimeZoneStatus(message)) {
      // The whole message is kept, and currentTimezoneOffset reads from it.
      this.timezoneState = message;
    } else if (!Messages.isTaiUtcDeltaStatus(message)) {
      // A TAI-UTC delta status is known but not stored, so it must not get here, where it would be
      // logged as unhandled.
      super.processMeshMessage(message);
    }
  }
}

export class TimeSetupServerUIController extends TimeServerUIController {
  timeRole: number | undefined;

  constructor(context: { model: MeshDbModel }) {
    super(context);
    makeObservable(this, { timeRole: observable });
  }

  getTimeRole = () => this.request(Messages.TimeRoleGet(), 'Failed to send time role get');

  protected override processMeshMessage(message: AccessMessage): void {
    if (Messages.isTimeRoleStatus(message)) this.timeRole = message.timeRole;
    else super.processMeshMessage(message);
  }
}
