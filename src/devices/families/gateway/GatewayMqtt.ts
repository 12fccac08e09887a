import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { fromUInt8StringWithLengthArray } from '@/bluetooth-mesh/values/bytes';
import { KvoProperty, type KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { attempt } from '@/core/runtime/attempt';
import type { Device } from '../../model/Device';
import { EffectTask } from '../../tasks/EffectTask';
import { CertificateUploadTask } from './CertificateUploadTask';
import { type CertificateSlot, certificateSlots } from './certificateSlots';

const { MqttTopic, MqttClientId, MqttCredentials, MqttUri } = KvoProperty.ids;

export const mqttSteps = ['topic', 'clientId', 'credentials', 'uri'] as const;
type MqttStep = (typeof mqttSteps)[number];

/** In bytes: a text stands behind its length, and the two of the sign-in go in one message, which comes back with the answer. */
const LONGEST_TEXT = 255;
const LONGEST_CREDENTIALS = 372;
/** A host, and a port unless it is the usual one. */
const ADDRESS = /^mqtts?:\/\/(?:[^\s/?#]*@)?(?:\[[^\s\]]+\]|[^\s/?#:@[\]]+)(?::(\d+))?(?:[/?#]\S*)?$/;
const LAST_PORT = 65_535;
const sizeOf = (...texts: string[]) => new TextEncoder().encode(texts.join('')).length;

/** What people type. The password is only ever sent to the gateway. */
interface MqttForm {
  url: string;
  topic: string;
  clientId: string;
  username: string;
  password: string;
}

/** The gateway's connection to a broker of its owner's choice. */
export class GatewayMqtt {
  form: MqttForm;
  /** What is being written. */
  step: MqttStep = 'topic';
  readonly saveSettingsTask = new EffectTask(Effect.suspend(() => this.writeSettings()));
  /** The last one; only one runs at a time. */
  certificateUploadTask: CertificateUploadTask | null = null;

  constructor(private readonly device: Device) {
    this.form = this.storedForm;
    makeObservable<GatewayMqtt, 'setStep'>(this, {
      form: observableRef,
      step: observable,
      certificateUploadTask: observableRef,
      isAddress: computed,
      isMqtts: computed,
      isSendable: computed,
      change: action,
      deleteSettings: action,
      loadCertificateTask: action,
      setStep: action,
    });
  }

  /** Of a broker. */
  get isAddress(): boolean {
    const found = ADDRESS.exec(this.form.url);
    const port = Number(found?.[1] ?? 1);
    return found !== null && port > 0 && port <= LAST_PORT;
  }

  /** Over an encrypted connection, which takes certificates. */
  get isMqtts(): boolean {
    return this.form.url.startsWith('mqtts:');
  }

  change(field: keyof MqttForm, text: string): void {
    this.form = { ...this.form, [field]: field === 'password' ? text : text.trim() };
  }

  isTooLong(field: keyof MqttForm): boolean {
    const { username, password } = this.form;
    const hasRoom = field !== 'password' || sizeOf(username, password) <= LONGEST_CREDENTIALS;
    return sizeOf(this.form[field]) > LONGEST_TEXT || !hasRoom;
  }

  get isSendable(): boolean {
    const fields = Object.keys(this.form) as (keyof MqttForm)[];
    const isComplete = this.isAddress && this.form.topic !== '';
    return this.saveSettingsTask.available && isComplete && !fields.some((field) => this.isTooLong(field));
  }

  /** With the certificates. The gateway keeps what it has. */
  async deleteSettings(): Promise<void> {
    this.saveSettingsTask.cancel();
    this.certificateUploadTask?.cancel();
    this.device.update({ gatewayMqttSettings: undefined });
    this.forgetCertificates();
    this.form = this.storedForm;
    await this.device.saveToStorage();
  }

  /** The caller saves. What was typed stays: it can be sent again. */
  forgetCertificates(): void {
    for (const slot of Object.keys(certificateSlots) as CertificateSlot[]) this.removeCertificate(slot);
  }

  certificateIn(slot: CertificateSlot) {
    return this.device.record[certificateSlots[slot].field];
  }

  /** The gateway keeps the file. It is stored with the next save. */
  removeCertificate(slot: CertificateSlot): void {
    this.device.update({ [certificateSlots[slot].field]: undefined });
  }

  /** Takes the place of an upload that still runs: the gateway receives one file at a time. */
  loadCertificateTask(slot: CertificateSlot, file: { uri: string; name: string }): CertificateUploadTask {
    this.certificateUploadTask?.cancel();
    this.certificateUploadTask = new CertificateUploadTask(this.device, slot, file);
    return this.certificateUploadTask;
  }

  dispose(): void {
    this.saveSettingsTask.cancel();
    this.certificateUploadTask?.cancel();
  }

  private get storedForm(): MqttForm {
    const { url, topic, clientId, username } = this.device.record.gatewayMqttSettings ?? {};
    return {
      url: url ?? '',
      topic: topic ?? `gw-${this.device.node.macBytes ?? 'unknown'}`,
      clientId: clientId ?? '',
      username: username ?? '',
      password: '',
    };
  }

  private writeSettings() {
    return Effect.gen({ self: this }, function* () {
      const { url, topic, clientId, username, password } = this.form;
      const hasCredentials = username !== '' && password !== '';
      yield* this.write('topic', MqttTopic, topic);
      if (clientId) yield* this.write('clientId', MqttClientId, clientId);
      if (hasCredentials) yield* this.write('credentials', MqttCredentials, username, password);
      yield* this.write('uri', MqttUri, url);
      this.device.update({
        gatewayMqttSettings: {
          url,
          topic,
          ...(hasCredentials && { username }),
          ...(clientId && { clientId }),
        },
      });
      yield* attempt(() => this.device.saveToStorage());
    });
  }

  private write(step: MqttStep, property: KvoPropertyId, ...texts: string[]) {
    return attempt(() => {
      this.setStep(step);
      const { mesh, deviceMeshAddress } = this.device;
      return mesh.kvoPropertySet(property, fromUInt8StringWithLengthArray(texts), deviceMeshAddress.asNumber);
    });
  }

  private setStep(step: MqttStep): void {
    this.step = step;
  }
}
