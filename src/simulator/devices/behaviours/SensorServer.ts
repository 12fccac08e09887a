/*
 * Simulates a sensor for either motion or ambient light. Its control feeds in measurements, which
 * are remembered as raw bytes and published, and messages read the same bytes. Motion ends by
 * itself through a countdown, while brightness stays until the next value is put in.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { PropertyId, SensorSamplingFunction } from '@/bluetooth-mesh/values/properties';
import type { Appliance } from '../Appliance';
import type { Answers, Behaviour, Control } from '../Behaviour';
import { Countdown } from '../Countdown';
import type { Element } from '../Element';
import { toBytes, toNumber } from '../littleEndian';

const { SENSOR_SERVER, SENSOR_SETUP_SERVER } = ModelId.mesh;
const MOTION_TIME = 10_000;
/**
 * Any value above 0 would do for the light control, which only looks for a byte that isn't 0.
 */
const CERTAIN = 100;
/** Ambient light counts in hundredths of a lux, in three bytes. */
const perLux = 100;

/** Measures one thing and tells whoever asks, and its group when it changes. */
export class SensorServer implements Behaviour {
  readonly models = [SENSOR_SERVER, SENSOR_SETUP_SERVER];
  private readonly memory: { raw: number[] };
  /**
   * Missing until the sensor is placed; a measurement before then is remembered but not published.
   */
  private element: Element | undefined;
  private readonly absence: Countdown;
  readonly controls: readonly Control[];

  constructor(
    device: Appliance,
    private readonly property: PropertyId.MotionSensed | PropertyId.PresentAmbientLightLevel,
  ) {
    const isMotion = property === PropertyId.MotionSensed;
    // The number of bytes differs: one for motion, three for light.
    this.memory = device.remember('measurement', { raw: isMotion ? [0] : [0, 0, 0] });
    this.absence = new Countdown(device, () => this.measure([0]));
    this.controls = [
      isMotion
        ? { name: 'Motion', notice: () => this.notice() }
        : {
            name: 'Brightness',
            // 5 lux are 500 hundredths, which gives the bytes 0xf4, 0x01, 0x00.
            light: (lux) => this.measure(toBytes(lux * perLux, 3)),
            lux: () => toNumber(this.memory.raw) / perLux,
          },
    ];
  }

  readonly answers: Answers = {
    SensorDescriptorGet: () =>
      Messages.SensorDescriptorStatus([
        {
          propertyId: this.property,
          sensorPositiveTolerance: 0,
          sensorNegativeTolerance: 0,
          sensorSamplingFunction: SensorSamplingFunction.Instantaneous,
          sensorMeasurementPeriod: 0,
          sensorUpdateInterval: 0,
        },
      ]),
    // Without a property the question is about the sensor's own. Any other property is answered
    // with no bytes.
    SensorGet: ({ propertyId = this.property }) =>
      Messages.SensorStatus([{ propertyId, raw: propertyId === this.property ? this.memory.raw : [] }]),
    // It tells every change at once, and nothing in between.
    SensorCadenceGet: ({ propertyId }) => {
      if (propertyId !== this.property) return Messages.SensorCadenceStatus(propertyId);
      // The zeros need as many bytes as a measurement has, so they are derived from the present
      // one.
      const zero = this.memory.raw.map(() => 0);
      return Messages.SensorCadenceStatus(propertyId, 0, 0, zero, zero, 0, zero, zero);
    },
    SensorSettingsGet: ({ sensorPropertyId }) => Messages.SensorSettingsStatus(sensorPropertyId, []),
    SensorSettingGet: ({ sensorPropertyId, sensorSettingPropertyId }) =>
      Messages.SensorSettingStatus(sensorPropertyId, sensorSettingPropertyId),
  };

  placed(element: Element): void {
    this.element = element;
  }

  private notice(): void {
    // Motion is published at once, and its end 10 s later, when the countdown measures 0.
    this.measure([CERTAIN]);
    this.absence.start(MOTION_TIME);
  }

  private measure(raw: number[]): void {
    // Remembered first, so that a later question gets the published value. It isn't compared with
    // the former one: an equal measurement is published too.
    this.memory.raw = raw;
    this.element?.publish(SENSOR_SERVER, () => Messages.SensorStatus([{ propertyId: this.property, raw }]));
  }
}
