/*
 * Adds nothing to the on and off of `SwitchedActuator`; the predicate asks the type alone.
 */
import { isLedvanceSocketType } from '@/catalogue/typePredicates';
import { SwitchedActuator } from './SwitchedActuator';

export class LedvanceSocket extends SwitchedActuator {}

export const isLedvanceSocket = ({ type }: { type: string }): boolean => isLedvanceSocketType(type);
