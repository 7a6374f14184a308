import { makeObservable, observable, observableRef } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const fields = { id, avatar: text, name: text, position: text, rank: number, points: number }
const rankRow = record(fields, 'id')

/** What somebody has done for the page of their company, in points. */
export interface PointsRow extends Shaped<typeof rankRow> {}

const boardPage = record({
  rank_list: listOf(rankRow),
  more: flag,
  my_info: record(fields),
  cinfo: record({ title: text }),
})

type PointsListType = 'month' | 'total'

/** One of the two lists. */
export class PointsList {
  rank_list: readonly PointsRow[] = []
  /** The member's own row, for those who work there. */
  my_info: Partial<PointsRow> = {}
  /** Of the company. */
  title = ''
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  /** There has been an answer. */
  isLoaded = false
  private isOpened = false
  readonly pages = new StorePages(this, {
    ask: (page: number) => this.getPage(page),
    take: ({ list = [], my_info = this.my_info, title = this.title }, isFirst) => {
      Object.assign(this, { isLoaded: true, my_info, title, rank_list: isFirst ? list : [...this.rank_list, ...list] })
      return undefined
    },
    keyOf: ({ id }) => id,
  })

  constructor(
    private readonly webcid: string | undefined,
    readonly list_type: PointsListType,
  ) {
    makeObservable(this, {
      rank_list: observableRef,
      my_info: observableRef,
      title: observable,
      isLoaded: observable,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
    })
  }

  /** One that was shown before comes back as it was. */
  readonly open = () => {
    if (this.isOpened) return
    this.isOpened = true
    this.pages.load()
  }

  private async getPage(page: number) {
    // The path is ours until the server's own is known.
    const { webcid, list_type } = this
    const reply = await kel_get('cooperation/employee_points_rank', { webcid, list_type, page }).then(readAs(boardPage))
    const { rank_list: list, more, my_info, cinfo } = reply
    return [{ list, remain: more ? 1 : 0, my_info, title: cinfo?.title }, page + 1] as const
  }
}
