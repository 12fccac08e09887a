import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { Message, MessageName } from '@/bluetooth-mesh/messages/Messages';
import type { NodeKey } from '@/bluetooth-mesh/stack/MeshNode';
import type { KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Telegram } from './behaviours/EnOceanSender';
import type { Element } from './Element';
import type { Output } from './outputs/Output';

export interface Request {
  source: number;
  destination: number;
  key: NodeKey;
  /**
   * The status with which a misbehaving device answers instead of doing what it is told. It is silent where the
   * answer has no room for one.
   */
  refusal?: number;
}

/**
 * What a behaviour does with each message, by the message's name. The one that asks for no answer needs no
 * entry of its own: `GenericOnOffSet` takes `GenericOnOffSetUnacknowledged` too.
 */
export type Answers = {
  readonly [Name in MessageName]?: (message: Message<Name>, request: Request) => AccessMessage | undefined;
};

/** The same for a company's messages that no table holds, by opcode. */
export type CompanyAnswers = Readonly<
  Record<number, (payload: readonly number[], request: Request) => AccessMessage | undefined>
>;

/** A setting behind the maker's property server. */
export interface Property {
  read?(argument: readonly number[]): readonly number[];
  /** False refuses the value. */
  write?(value: readonly number[]): boolean;
}

export type Properties = { readonly [Id in KvoPropertyId]?: Property };

/** What a person can do to a device: a button, a wheel, the space before a sensor. */
export interface Control {
  readonly name: string;
  /** Of a button, from the left: those of one column are below one another on the device. */
  readonly column?: number;
  press?(): void;
  pressTwice?(): void;
  /** Until `release`. */
  hold?(): void;
  pressAndHold?(): void;
  release?(): void;
  /** Steps to the right, or to the left if negative. */
  turn?(steps: number): void;
  /** Somebody moves before it. */
  notice?(): void;
  /** It gets so bright before it, in lux. */
  light?(lux: number): void;
  /** How bright that was the last time. */
  lux?(): number;
}

/** What somebody can do with a button. */
export type Gesture = 'press' | 'pressTwice' | 'hold' | 'pressAndHold' | 'release';

/** One thing that an element of a device can do. Devices are made of lists of them. */
export interface Behaviour {
  /** Added to the element. */
  readonly models?: readonly ModelId[];
  /** Groups that the models listen to whatever their own subscriptions are. */
  readonly groups?: readonly number[];
  readonly answers?: Answers;
  readonly companyAnswers?: CompanyAnswers;
  readonly properties?: Properties;
  readonly controls?: readonly Control[];
  readonly output?: Output;
  /** The text of the code that is printed on the device. */
  readonly code?: string;
  /** Called once, when the element is complete. */
  placed?(element: Element): void;
  /** Somebody presses a switch that has no mesh radio. */
  hear?(telegram: Telegram): void;
  /** Whether it acts for the switch with this code. */
  knows?(code: string): boolean;
  /** The power is back after a cut. */
  poweredUp?(): void;
}
