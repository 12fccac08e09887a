import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { fromUInt8StringWithLengthArray } from '@/bluetooth-mesh/values/bytes';
import { KvoProperty, type KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { Device } from '../../model/Device';
import { EffectTask } from '../../tasks/EffectTask';
import { CertificateUploadTask } from './CertificateUploadTask';
import { type CertificateSlot, certificateSlots } from './certificateSlots';

const { MqttTopic, MqttClientId, MqttCredentials, MqttUri } = KvoProperty.ids;

export const mqttSteps = ['topic', 'clientId', 'credentials', 'uri'] as const;
type MqttStep = (typeof mqttSteps)[number];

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
  readonly saveSettingsTask = new EffectTask(
    Effect.tryPromise({ try: () => this.writeSettings(), catch: (error) => error }),
  );
  /** The last one; only one runs at a time. */
  certificateUploadTask: CertificateUploadTask | null = null;

  constructor(private readonly device: Device) {
    this.form = this.storedForm;
    makeObservable<GatewayMqtt, 'setStep'>(this, {
      form: observableRef,
      step: observable,
      certificateUploadTask: observableRef,
      isMqtts: computed,
      change: action,
      deleteSettings: action,
      loadCertificateTask: action,
      setStep: action,
    });
  }

  /** Over an encrypted connection, which takes certificates. */
  get isMqtts(): boolean {
    return this.form.url.startsWith('mqtts:');
  }

  change(field: keyof MqttForm, text: string): void {
    this.form = { ...this.form, [field]: field === 'password' ? text : text.trim() };
  }

  /** The gateway keeps what it has. */
  async deleteSettings(): Promise<void> {
    this.device.update({ gatewayMqttSettings: undefined });
    this.form = this.storedForm;
    await this.device.saveToStorage();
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

  private async writeSettings(): Promise<void> {
    const { url, topic, clientId, username, password } = this.form;
    const hasCredentials = username !== '' && password !== '';
    await this.write('topic', MqttTopic, topic);
    if (clientId) await this.write('clientId', MqttClientId, clientId);
    if (hasCredentials) await this.write('credentials', MqttCredentials, username, password);
    await this.write('uri', MqttUri, url);
    this.device.update({
      gatewayMqttSettings: { url, topic, ...(hasCredentials && { username }), ...(clientId && { clientId }) },
    });
    await this.device.saveToStorage();
  }

  private async write(step: MqttStep, property: KvoPropertyId, ...texts: string[]): Promise<void> {
    this.setStep(step);
    const { mesh, deviceMeshAddress } = this.device;
    await mesh.kvoPropertySet(property, fromUInt8StringWithLengthArray(texts), deviceMeshAddress.asNumber);
  }

  private setStep(step: MqttStep): void {
    this.step = step;
  }
}
