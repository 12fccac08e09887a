/*
 * Describes a provisioner with the ranges of unicast addresses, group addresses and scenes
 * allocated to it. Each list may be empty, but none may be absent.
 */
import { Schema } from 'effect';
import { GroupAddressJson, IdentifierJson, StandardUUIDJson, UnicastAddressJson } from './configValues';

/**
 * Each bound is checked on its own as an address from 0001 to 7FFF.
 */
export const AllocationUnicastRangeJson = Schema.Struct({
  lowAddress: UnicastAddressJson,
  highAddress: UnicastAddressJson,
});

/**
 * The highest possible bound is FEFF, so fixed groups stay outside.
 */
export const AllocationGroupRangeJson = Schema.Struct({
  lowAddress: GroupAddressJson,
  highAddress: GroupAddressJson,
});

export const AllocationSceneRangeJson = Schema.Struct({
  firstScene: IdentifierJson,
  lastScene: IdentifierJson,
});

export const ProvisionerJsonSchema = Schema.Struct({
  UUID: StandardUUIDJson,
  provisionerName: Schema.String,
  allocatedUnicastRange: Schema.Array(AllocationUnicastRangeJson),
  allocatedGroupRange: Schema.Array(AllocationGroupRangeJson),
  allocatedSceneRange: Schema.Array(AllocationSceneRangeJson),
});
export type ProvisionerJson = typeof ProvisionerJsonSchema.Type;
