/*
 * Defines the wire layout of the messages that move a large object, all bound to the one BLOB
 * transfer server model. A transfer is started with its id and size, then each block is announced,
 * filled by chunks and checked for missing ones. The chunk message names no answer, so a sender
 * learns of lost chunks by a BLOBBlockGet.
 */
import { ModelId } from '../../values/ModelId';
import { bits, byteString, bytes, optional, reserved, uint8, uint16, uint32 } from '../codec/fields';
import { missingChunks } from '../codec/missingChunks';
import { message, messagesOf, request } from '../MessageLine';

/**
 * Eight octets that tie start, cancel and status to one transfer.
 */
const id = byteString('blobId', 8);
/**
 * Seven octets in all (4 + 1 + 2). BLOBTransferStatus has it in a second optional group behind the
 * id, so a status can end after the phase or after the id.
 */
const size = [uint32('size'), uint8('blockSizeLog'), uint16('mtuSize')] as const;

/** The transfer of large objects, such as certificates, in blocks and chunks. */
export const blobTransfer = messagesOf(ModelId.mesh.BLOB_TRANSFER_SERVER, {
  BLOBTransferGet: request(0x8300, 'BLOBTransferStatus'),
  BLOBTransferStart: request(0x8301, 'BLOBTransferStatus', reserved(6, bits('mode', 2)), id, ...size),
  BLOBTransferCancel: request(0x8302, 'BLOBTransferStatus', id),
  BLOBTransferStatus: message(
    0x8303,
    bits('status', 4),
    reserved(2, bits('mode', 2)),
    uint8('phase'),
    ...optional(id),
    ...optional(...size, bytes('missingBlocks')),
  ),
  BLOBBlockStart: request(0x8304, 'BLOBBlockStatus', uint16('block'), uint16('chunkSize')),
  BLOBChunkTransfer: message(0x66, uint16('chunk'), bytes('data')),
  BLOBBlockGet: request(0x8305, 'BLOBBlockStatus'),
  BLOBBlockStatus: message(
    0x67,
    bits('status', 4),
    reserved(2, bits('format', 2)),
    uint16('block'),
    uint16('chunkSize'),
    missingChunks('missingChunks'),
  ),
});
