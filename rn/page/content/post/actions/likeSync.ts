import { toast_error_handler } from '@/core/message/toast_error_handler'
import { forRun } from '@/core/storage/runMemory'
import { feedActionChanged } from '@/page/content/post/actions/feedBroadcasts'
import { dropLike } from '@/page/content/post/actions/shownLike'
import type { FeedChange } from '@/page/content/record/feed/FeedChange'

type Request = () => Promise<unknown>

/** A tap on a like whose request is not answered yet. */
interface Tap {
  /** What open pages were told at the tap, if they were. */
  change?: FeedChange
  isRefused?: boolean
  answer: Promise<unknown>
}

/** The last tap on each post. */
const taps = forRun(() => new Map<string, Tap>())

/**
 * The way of a like that shows at once: open pages hear of it now, the server after the taps before. A refusal is told,
 * and what is shown stays until the server sends the post again. Articles come with a request of their own.
 */
export async function sendLike(change: FeedChange, request: Request) {
  dropLike(change.fid)
  feedActionChanged.send(change)
  try {
    await askInTurn(change.fid, request, change)
  } catch (error) {
    toast_error_handler(error)
  }
}

/** Sends the request once those of earlier taps are answered. Answers whether no newer tap came meanwhile. */
export async function askInTurn(fid: FeedChange['fid'], request: Request, change?: FeedChange) {
  const key = String(fid)
  const before = taps().get(key)
  const ask = () => request()
  const tap: Tap = { change, answer: before ? before.answer.then(ask, ask) : ask() }
  taps().set(key, tap)
  const isLast = () => taps().get(key) === tap
  try {
    await tap.answer
    return isLast()
  } catch (error) {
    tap.isRefused = true
    throw error
  } finally {
    if (isLast()) taps().delete(key)
  }
}

export const isLikeOnItsWay = (fid: FeedChange['fid']) => taps().has(String(fid))

/** Pages know of these likes, but a reply that comes now may not. */
export const likesOnTheirWay = () =>
  [...taps().values()].filter((tap): tap is Tap & Required<Pick<Tap, 'change'>> => tap.change !== undefined)
