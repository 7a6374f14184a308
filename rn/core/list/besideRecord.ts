import { runInAction } from 'mobx'
import { askAndFollow, type Follow } from '@/core/list/Follow'
import { ListRequests } from '@/core/list/ListRequests'

/**
 * What a store loads beside its main record, such as the gifts for a post: ask again after each change that the member
 * makes. Only the answer to the latest question counts, and what `follow` hears meanwhile goes into it. Nobody waits for
 * it: after a failure there is nothing to take.
 *
 *     readonly getGifts = besideRecord(fetchGifts, gifts => (this.gifts = gifts))
 */
export function besideRecord<Args extends unknown[], Data>(
  ask: (...args: Args) => Promise<Data>,
  take: (data: Data | undefined) => unknown,
  follow?: Follow<Data>,
) {
  const requests = new ListRequests()
  return async (...args: Args) => {
    const load = () =>
      askAndFollow(
        () => ask(...args),
        data => [data],
        follow,
      )
    await requests.first(
      () => load().catch(() => undefined),
      data => runInAction(() => take(data)),
    )
  }
}
