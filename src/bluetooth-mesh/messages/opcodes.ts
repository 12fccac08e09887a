import type { MessageLine } from './MessageLine';
import { type MessageName, messageLines } from './Messages';

let names: Map<number, MessageName> | undefined;

export function messageNameOf(opcode: number): MessageName | undefined {
  names ??= new Map(
    (Object.keys(messageLines) as MessageName[]).map((name) => [messageLines[name].opcode, name]),
  );
  return names.get(opcode);
}

const lineOf = (opcode: number): MessageLine | undefined => {
  const name = messageNameOf(opcode);
  return name && messageLines[name];
};

/** The opcode of the status with which a node answers a request. */
export function answerTo(opcode: number): number | undefined {
  const answer = lineOf(opcode)?.answer;
  return answer === undefined ? undefined : messageLines[answer as MessageName].opcode;
}

/** From an opcode to the number of the server model that takes the message, or that sends it if it is a status. */
export const OpcodeToModelMap = {
  get: (opcode: number): number | undefined => lineOf(opcode)?.model?.asNumber,
};
