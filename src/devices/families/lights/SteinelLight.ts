/*
 * Gives lights of one type their own class, with all behaviour inherited from LightLightness.
 */
import { isSteinelLightType } from '@/catalogue/typePredicates';
import { LightLightness } from './LightLightness';

export class SteinelLight extends LightLightness {}

export const isSteinelLight = ({ type }: { type: string }): boolean => isSteinelLightType(type);
