import { marketFacts } from '@/config/market-facts';
import type { ImageRecord } from '@/flows/gallery-helper';
import { readLocalFile } from '@/platform/local-file';

export interface AttachmentLimits {
  count: number;
  /** The maximum size of one photo. */
  bytes: number;
  /** Larger photos are scaled down before they are measured; 0 for none. */
  shrinkAbove: number;
  tooLargeKey: string;
}

const TOTAL_BYTES = 5_000_000;
const errorKey = 'leaveMessage_alertMessage_uploadAttachmentError';

export const attachmentLimits = (region: string): AttachmentLimits =>
  marketFacts(region).hasDetailedEnquiries
    ? { count: Number.POSITIVE_INFINITY, bytes: 2_000_000, shrinkAbove: 0, tooLargeKey: `${errorKey}_2mb` }
    : { count: 1, bytes: 1_000_000, shrinkAbove: 1_000_000, tooLargeKey: errorKey };

type Measured = Pick<ImageRecord, 'path' | 'size'>;

/** The key of the text that explains why a photo cannot be attached. */
export function refusalOf(photo: Measured | undefined, attached: Measured[], limits: AttachmentLimits) {
  if (!photo?.path || !Number.isFinite(photo.size) || photo.size > limits.bytes) return limits.tooLargeKey;
  const total = attached.reduce((sum, { size }) => sum + size, photo.size);
  return total > TOTAL_BYTES ? 'leaveMessage_alertMessage_uploadAttachmentsError_5mb' : undefined;
}

export const dataAddressOf = async ({ path, type }: ImageRecord): Promise<string> =>
  `data:${type};base64,${(await readLocalFile(path)).base64}`;
