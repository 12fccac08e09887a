import type { MessageLine } from '@/bluetooth-mesh/messages/MessageLine';
import { type MessageName, messageLines } from '@/bluetooth-mesh/messages/Messages';
import { messageNameOf } from '@/bluetooth-mesh/messages/opcodes';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';

/** Which model a message is for, and under which names its behaviour may handle it. */
export interface Route {
  model: number;
  names: readonly MessageName[];
  isAnswered: boolean;
  /** The answer tells whether the device has done it. */
  canBeRefused: boolean;
}

/** What servers tell is for models that listen to them. */
const LISTENERS: { readonly [name in MessageName]?: ModelId } = {
  SensorStatus: ModelId.mesh.LIGHT_LC_SERVER,
  TimeStatus: ModelId.mesh.TIME_CLIENT,
};

const routes = new Map<number, Route | undefined>();

/** Nothing for a message that no table holds. */
export function routeOf(opcode: number): Route | undefined {
  if (!routes.has(opcode)) routes.set(opcode, findRoute(opcode));
  return routes.get(opcode);
}

function findRoute(opcode: number): Route | undefined {
  const name = messageNameOf(opcode);
  const line: MessageLine | undefined = name && messageLines[name];
  if (!name || !line?.model) return undefined;
  const answer: MessageLine | undefined = line.answer ? messageLines[line.answer as MessageName] : undefined;
  const names = [name, name.replace('Unacknowledged', '')].filter((each) => each in messageLines);
  return {
    model: (LISTENERS[name] ?? line.model).asNumber,
    names: names as MessageName[],
    isAnswered: answer !== undefined,
    canBeRefused: answer?.fields.some((field) => field.name === 'status') ?? false,
  };
}
