import { Effect, Semaphore } from 'effect';
import pickBy from 'lodash/pickBy';
import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import { fromUInt8StringWithLengthArray } from '@/bluetooth-mesh/values/bytes';
import { KvoProperty, type KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import { attempt } from '@/core/runtime/attempt';
import { Draft } from '@/core/stdlib/Draft';
import type { GatewayMqttSettings } from '@/mesh/formats/deviceSettings';
import type { Device } from '../../model/Device';
import { EffectTask } from '../../tasks/EffectTask';
import { splitBrokerAddress } from './brokerAddress';
import { CertificateUploadTask } from './CertificateUploadTask';
import { type CertificateSlot, certificateSlots } from './certificateSlots';

const { MqttTopic, MqttClientId, MqttCredentials, MqttUri } = KvoProperty.ids;

export const mqttSteps = ['topic', 'clientId', 'credentials', 'uri'] as const;
type MqttStep = (typeof mqttSteps)[number];

/** In bytes: a text stands behind its length, and the two of the sign-in go in one message, which comes back with the answer. */
const LONGEST_TEXT = 255;
const LONGEST_CREDENTIALS = 372;
const sizeOf = (...texts: string[]) => new TextEncoder().encode(texts.join('')).length;

/** What people type stays until it is saved. The password is only ever sent to the gateway. */
interface MqttForm {
  url: string;
  topic: string;
  clientId: string;
  username: string;
  password: string;
}

/** The gateway's connection to a broker of its owner's choice. */
export class GatewayMqtt {
  private readonly draft = new Draft(() => this.storedForm);
  /** What is being written. */
  step: MqttStep = 'topic';
  readonly saveSettingsTask = new EffectTask(Effect.suspend(() => this.writeSettings()));
  /** The last upload for each slot. */
  private readonly uploads = observable.map<CertificateSlot, CertificateUploadTask>([], { deep: false });
  private readonly uploadTurn = Semaphore.makeUnsafe(1);

  constructor(private readonly device: Device) {
    makeObservable<GatewayMqtt, 'setStep'>(this, {
      step: observable,
      isMqtts: computed,
      isLoginComplete: computed,
      isSendable: computed,
      deleteSettings: action,
      loadCertificateTask: action,
      setStep: action,
      forgetPassword: actionBound,
    });
  }

  /** Over an encrypted connection, which takes certificates. */
  get isMqtts(): boolean {
    return this.form.url.startsWith('mqtts:');
  }

  /** What has been typed, and for the rest what the gateway has. */
  get form(): MqttForm {
    return this.draft.values;
  }

  change(field: keyof MqttForm, text: string): void {
    const typed = field === 'password' ? text : text.trim();
    this.draft.choose(field === 'url' ? splitBrokerAddress(typed) : { [field]: typed });
  }

  isTooLong(field: keyof MqttForm): boolean {
    const { username, password } = this.form;
    const hasRoom = field !== 'password' || sizeOf(username, password) <= LONGEST_CREDENTIALS;
    return sizeOf(this.form[field]) > LONGEST_TEXT || !hasRoom;
  }

  /** The gateway takes a name and a password together. A name that it has can stay without. */
  get isLoginComplete(): boolean {
    const { username, password } = this.form;
    if (password) return username !== '';
    return username === '' || username === this.device.record.gatewayMqttSettings?.username;
  }

  /** Without an address, the gateway leaves its broker. */
  get isSendable(): boolean {
    const { form, saveSettingsTask, isLoginComplete } = this;
    const fields = Object.keys(form) as (keyof MqttForm)[];
    return saveSettingsTask.available && isLoginComplete && !fields.some((field) => this.isTooLong(field));
  }

  forgetPassword(): void {
    this.change('password', '');
  }

  /** With the certificates. The gateway keeps what it has. */
  async deleteSettings(): Promise<void> {
    this.dispose();
    this.device.update({ gatewayMqttSettings: undefined });
    this.forgetSecrets();
    this.draft.forget();
    await this.device.saveToStorage();
  }

  /** The caller saves. What was typed stays: it can be sent again, with the password. */
  forgetSecrets(): void {
    const { gatewayMqttSettings: settings } = this.device.record;
    if (settings) this.device.update({ gatewayMqttSettings: { ...settings, username: undefined } });
    for (const slot of Object.keys(certificateSlots) as CertificateSlot[]) this.removeCertificate(slot);
  }

  certificateIn(slot: CertificateSlot) {
    return this.device.record[certificateSlots[slot].field];
  }

  /** The gateway keeps the file. It is stored with the next save. */
  removeCertificate(slot: CertificateSlot): void {
    this.device.update({ [certificateSlots[slot].field]: undefined });
  }

  uploadFor(slot: CertificateSlot): CertificateUploadTask | undefined {
    return this.uploads.get(slot);
  }

  /** Waits for the uploads of other files, and takes the place of one for the same slot. */
  loadCertificateTask(slot: CertificateSlot, file: { uri: string; name: string }): CertificateUploadTask {
    this.uploads.get(slot)?.cancel();
    const upload = new CertificateUploadTask(this.device, slot, file, this.uploadTurn);
    this.uploads.set(slot, upload);
    return upload;
  }

  dispose(): void {
    this.saveSettingsTask.cancel();
    for (const upload of this.uploads.values()) upload.cancel();
  }

  private get storedForm(): MqttForm {
    const { url, topic, clientId, username } = this.device.record.gatewayMqttSettings ?? {};
    return {
      topic: topic ?? `gw-${this.device.node.macBytes ?? 'unknown'}`,
      clientId: clientId ?? '',
      username: username ?? '',
      password: '',
      // Former versions stored it as it was typed.
      ...splitBrokerAddress(url ?? ''),
    };
  }

  private writeSettings() {
    return Effect.gen({ self: this }, function* () {
      const sent = this.form;
      const { url, topic, clientId, username, password } = sent;
      yield* this.write('topic', MqttTopic, [topic], { topic });
      if (clientId) yield* this.write('clientId', MqttClientId, [clientId], { clientId });
      if (password) yield* this.write('credentials', MqttCredentials, [username, password], { username });
      yield* this.write('uri', MqttUri, [url], { url });
      const typedMeanwhile = pickBy(this.form, (text, field) => text !== sent[field as keyof MqttForm]);
      this.draft.forget();
      this.draft.choose(typedMeanwhile);
    });
  }

  /** Each text that the gateway has taken is noted at once: it keeps that one also when the next one fails. */
  private write(
    step: MqttStep,
    property: KvoPropertyId,
    texts: readonly string[],
    taken: Partial<GatewayMqttSettings>,
  ) {
    return attempt(async () => {
      this.setStep(step);
      const { mesh, deviceMeshAddress } = this.device;
      const bytes = fromUInt8StringWithLengthArray([...texts]);
      await mesh.kvoPropertySet(property, bytes, deviceMeshAddress.asNumber);
      const { gatewayMqttSettings: settings } = this.device.record;
      this.device.update({ gatewayMqttSettings: { url: '', topic: '', ...settings, ...taken } });
      await this.device.saveToStorage();
    });
  }

  private setStep(step: MqttStep): void {
    this.step = step;
  }
}
