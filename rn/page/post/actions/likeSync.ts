import { toast_error_handler } from '@/core/message/toast_error_handler'
import { forRun } from '@/core/storage/runMemory'
import { feedActionChanged } from '@/page/post/actions/feedBroadcasts'
import { dropLike } from '@/page/post/actions/shownLike'
import type { FeedChange } from '@/page/record/feed/FeedChange'

interface Tap {
  /** The like of the post before the tap, and as the tap wants it. */
  before: FeedChange
  now: FeedChange
  request: () => Promise<unknown>
}

/** One whose request is not answered yet. */
interface SentTap {
  /** What open pages were told at the tap, if they were. */
  told?: FeedChange
  /** What the server has then, and why it refused the tap, if it did. */
  outcome: Promise<{ like: FeedChange; error?: unknown }>
}

/** The last tap on each post. */
const taps = forRun(() => new Map<string, SentTap>())

/** Sends the tap once those before it are answered. A refusal is told. */
export async function askInTurn({ before, now, request }: Tap, told?: FeedChange) {
  const key = String(now.fid)
  const ask = async (like: FeedChange) => {
    try {
      await request()
      return { like: now }
    } catch (error) {
      return { like, error }
    }
  }
  const earlier = taps().get(key)
  const tap: SentTap = { told, outcome: earlier ? earlier.outcome.then(({ like }) => ask(like)) : ask(before) }
  taps().set(key, tap)

  const { like, ...refusal } = await tap.outcome
  const isLast = taps().get(key) === tap
  if (isLast) taps().delete(key)
  const isRefused = 'error' in refusal
  if (isRefused) toast_error_handler(refusal.error)
  return { like, isRefused, isLast }
}

/**
 * The way of a like that shows at once: open pages hear of it now, the server after the taps before. When that refuses
 * the last of them, every page goes back to the like that it has, which is the answer then.
 */
export async function sendLike(tap: Tap) {
  const { now } = tap
  dropLike(now.fid)
  feedActionChanged.send(now)
  const { like, isRefused, isLast } = await askInTurn(tap, now)
  if (!isRefused || !isLast) return undefined

  const { is_praised, praise_count, selected_like_type } = like
  // What else has changed since the tap stays. Counts by kind may hold the like.
  const latest = { ...now, ...feedActionChanged.newsOf(now.fid, 0), like_results: undefined }
  feedActionChanged.send({ ...latest, is_praised, praise_count, selected_like_type })
  return like
}

export const isLikeOnItsWay = (fid: FeedChange['fid']) => taps().has(String(fid))

/** Pages know of these likes, but a reply that comes now may not. */
export const likesOnTheirWay = () => [...taps().values()].flatMap(({ told }) => told ?? [])
