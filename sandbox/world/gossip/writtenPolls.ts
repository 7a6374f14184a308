import type { Poll } from '../posts/polls'
import { worldPart } from '../worldPart'

/** Polls that members have written, by id. Each waits for the post that shows it. */
export const writtenPolls = worldPart(() => new Map<number, Poll>())
