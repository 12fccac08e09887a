/*
 * Packs and unpacks lower transport PDUs: segments of a long access message, and acknowledgments
 * whose bits tell which segments arrived. Decoders return undefined for input of the wrong shape,
 * while encoders trust their callers to keep each value within its bits.
 */
import type { MicLength } from '../../crypto/toolbox';
import { bigEndian, concat, readBigEndian } from '../bytes';

/** The first byte of a lower transport PDU that carries (a part of) an access message. */
export const accessHeader = (aid: number | undefined): number => (aid === undefined ? 0 : 0x40 | aid);

/**
 * Header 0x40 yields 0, a valid result, so compare with undefined instead of testing for truth.
 */
export const aidOf = (header: number): number | undefined => (header & 0x40 ? header & 0x3f : undefined);

/**
 * An empty payload gives false, because undefined >= 0x80 is false.
 */
export const isSegment = (payload: Uint8Array): boolean => payload[0]! >= 0x80;

export const SEGMENT_LENGTH = 12;
export const MOST_SEGMENTS = 32;

export interface Segment {
  header: number;
  micLength: MicLength;
  /** The low 13 bits of the sequence number under which the whole message was sealed. */
  seqZero: number;
  index: number;
  last: number;
  bytes: Uint8Array;
}

export function encodeSegment({ header, micLength, seqZero, index, last, bytes }: Segment): Uint8Array {
  // Nothing is masked, so an oversized value spills into its neighbour. An 8-byte check value,
  // seqZero 5, index 1 and last 2 give 0x801422.
  const fields = (micLength === 8 ? 0x800000 : 0) | (seqZero << 10) | (index << 5) | last;
  return concat([0x80 | header], bigEndian(fields, 3), bytes);
}

export function decodeSegment(payload: Uint8Array): Segment | undefined {
  if (payload.length < 5) return undefined;
  const fields = readBigEndian(payload, 1, 3);
  const segment: Segment = {
    header: payload[0]! & 0x7f,
    micLength: fields & 0x800000 ? 8 : 4,
    seqZero: (fields >> 10) & 0x1fff,
    index: (fields >> 5) & 0x1f,
    last: fields & 0x1f,
    bytes: payload.subarray(4),
  };
  const { index, last, bytes } = segment;
  // Only the final segment may be short; full ones before it put segment 2 at byte 24.
  const isWhole = index < last ? bytes.length === SEGMENT_LENGTH : bytes.length <= SEGMENT_LENGTH;
  return index <= last && isWhole ? segment : undefined;
}

export interface Acknowledgment {
  seqZero: number;
  /** One bit for each segment that has arrived. */
  block: number;
}

export const encodeAcknowledgment = ({ seqZero, block }: Acknowledgment): Uint8Array =>
  concat([0], bigEndian(seqZero << 2, 2), bigEndian(block, 4));

export function decodeAcknowledgment(payload: Uint8Array): Acknowledgment | undefined {
  if (payload.length !== 7 || payload[0] !== 0) return undefined;
  return { seqZero: (readBigEndian(payload, 1, 2) >> 2) & 0x1fff, block: readBigEndian(payload, 3, 4) };
}
