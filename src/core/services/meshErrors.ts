import { Data } from 'effect';

/** The phone didn't confirm in time that it sent a message. */
export class MeshSendTimeoutError extends Data.TaggedError('MeshSendTimeoutError') {}
/** The answer to a message didn't come in time. */
export class MeshMissingResponseError extends Data.TaggedError('MeshMissingResponseError') {}
/** A device has no element with the model that a message is for. */
export class MeshElementNotFoundError extends Data.TaggedError('MeshElementNotFoundError') {}
export class MeshSubscriptionError extends Data.TaggedError('MeshSubscriptionError')<{ cause: unknown }> {}
export class MeshPublishError extends Data.TaggedError('MeshPublishError')<{ cause: unknown }> {}
/** A node without a device key takes no configuration messages. */
export class MeshUnprovisionedNodeError extends Data.TaggedError('MeshUnprovisionedNodeError') {}

/** A node refused to bind a model to a key. */
export class MeshBindingError extends Data.TaggedError('MeshBindingError')<{ status: number }> {}

/** A device holds as many scenes as it can. */
export class DeviceFullError extends Data.TaggedError('DeviceFullError') {}

/** A node refused an application key, a publication or a subscription. */
export class MeshRefusedError extends Data.TaggedError('MeshRefusedError')<{ status: number }> {}
