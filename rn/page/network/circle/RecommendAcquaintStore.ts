/*
 * Asks once for up to 30 recommended friends and keeps them together with the state of the list's
 * foot. Loading, failing and marking a friend as added go through one private method, which sets
 * rows and foot in a single action, so no render sees one without the other. The number offered
 * and the friends sent come from the same selection.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { err_to_msg } from '@/core/request/RequestError'
import { reported } from '@/page/network/circle/circlePings'
import { type CircleRow, changeCircle, fetchCircleRows } from '@/page/network/circle/friendCircle'
import { FootType } from '@/page/network/list/FootType'

/** How the list ends. */
export const NETWORK_LIST_FOOT_TYPE = {
  LOADING: FootType.Loading,
  FAILED: FootType.Failed,
  EMPTY: FootType.Empty,
  NOTSHOW: 0,
} as const

/** Friends whom the member may want in the circle. */
export class RecommendAcquaintStore {
  recommendList: readonly CircleRow[] = []
  showFoot: number = NETWORK_LIST_FOOT_TYPE.LOADING
  errorText = ''

  /** `report` gets what the loading has brought. */
  constructor(private readonly report: (fields: object) => void) {
    // Only a new array is noticed, not a change within one. That is why addCallback builds a new
    // list with a new row.
    makeObservable(this, { recommendList: observableRef, showFoot: observable })
  }

  /** How many can be added at once. */
  get batchAddEnableNumber() {
    return this.waiting.length
  }

  readonly loadRecommendAcquaintances = async () => {
    this.show([], NETWORK_LIST_FOOT_TYPE.LOADING)
    const request = fetchCircleRows('sdk/profile/recommend_anquaint_friends', { page: 0, count: 30 })
    try {
      const { list } = await reported(request, this.report)
      this.show(list, list.length > 0 ? NETWORK_LIST_FOOT_TYPE.NOTSHOW : NETWORK_LIST_FOOT_TYPE.EMPTY)
    } catch (error) {
      // The text is not observable, so it has to be there before the foot changes and makes the
      // page read it.
      this.errorText = err_to_msg(error)
      this.show([], NETWORK_LIST_FOOT_TYPE.FAILED)
    }
  }

  readonly addAll = async () => {
    // The friends are picked before the request, so the number returned is that of the friends
    // sent, even if a row is marked meanwhile.
    const friends = this.waiting.map(({ card }) => card)
    await changeCircle('add', friends)
    return friends.length
  }

  readonly addCallback = (id?: number | string) =>
    this.show(
      this.recommendList.map(row => (row.card.id === id ? { ...row, hasAdd: true } : row)),
      this.showFoot,
    )

  private get waiting() {
    // Of 14 rows with one added here and another of dist 2, 12 are left.
    return this.recommendList.filter(({ card, hasAdd }) => !hasAdd && card.dist !== 2)
  }

  private show(recommendList: readonly CircleRow[], showFoot: number) {
    runInAction(() => Object.assign(this, { recommendList, showFoot }))
  }
}
