import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import { StorePages } from '@/core/list/StorePages'
import { toast } from '@/core/message/toast'
import { err_to_msg, unreadableText } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { FeedListBase } from '@/page/content/feed/list/FeedListBase'
import {
  delHistoryApi,
  getHistoryPage,
  type HistoryKey,
  historyKey,
} from '@/page/content/feed/pages/history/historyRequests'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getItemKey } from '@/page/record/feed/getItemKey'

const isSameKey = (key: HistoryKey) => (other: HistoryKey) =>
  key.src_type === other.src_type && isSameId(key.content_id, other.content_id)

/** With everything chosen, the list of keys holds the exceptions. */
const isChosen = ({ selectAll, selectIds }: Pick<BrowseHistoryStore, 'selectAll' | 'selectIds'>, key: HistoryKey) =>
  selectIds.some(isSameKey(key)) !== selectAll

/** What the member has read, and what of it is to be deleted. */
export class BrowseHistoryStore extends FeedListBase {
  more = true
  page_cursor: number | string = 0
  editMode = false
  /** Every entry on the server is chosen, also those that are not loaded, but for `selectIds`. */
  selectAll = false
  selectIds: readonly HistoryKey[] = []
  /** On the server. */
  totalCount = 0
  deleting = false
  includeItemKeys: Record<string, true> = {}
  private readonly pages = new StorePages(this, {
    ask: getHistoryPage,
    take: ({ list, remain, total = 0, page, page_cursor }, isFirst) => {
      const known = isFirst ? 0 : this.list.length
      this.list = this.getListWithoutDuplicate(this.list, list)
      if (isFirst) this.totalCount = total
      Object.assign(this, { page, page_cursor, more: Boolean(remain) })
      return this.list.length > known
    },
  })

  constructor() {
    super()
    makeObservable(this, {
      editMode: observable,
      selectAll: observable,
      selectIds: observableRef,
      totalCount: observable,
      deleting: observable,
      listData: computed,
      deleteCount: computed,
      changeEditMode: action,
      changeSelectAll: action,
      toggleItemSelect: action,
    })
  }

  get listData() {
    return [...this.list]
  }

  get deleteCount() {
    return this.selectAll ? this.totalCount - this.selectIds.length : this.selectIds.length
  }

  isItemSelected(key: HistoryKey) {
    return isChosen(this, key)
  }

  /** The list with those of the entries that it does not have yet. */
  getListWithoutDuplicate(list: readonly FeedItem[], entries: readonly FeedItem[] = [], reset = false) {
    if (reset) this.includeItemKeys = {}
    const fresh = entries.filter(entry => {
      const key = getItemKey(entry)
      const isNew = !this.includeItemKeys[key]
      this.includeItemKeys[key] = true
      return isNew
    })
    return [...list, ...fresh]
  }

  changeEditMode(editMode = !this.editMode) {
    this.editMode = editMode
    this.changeSelectAll(false)
  }

  changeSelectAll(selectAll = !this.selectAll) {
    this.selectAll = selectAll
    this.selectIds = []
  }

  toggleItemSelect(key: HistoryKey) {
    const others = this.selectIds.filter(known => !isSameKey(key)(known))
    this.selectIds = others.length < this.selectIds.length ? others : [...this.selectIds, key]
    if (!this.selectAll && !this.more && this.selectIds.length === this.list.length) this.changeSelectAll(true)
  }

  readonly initList = this.pages.load
  readonly loadMore = this.pages.loadMore

  readonly delHistory = async () => {
    if (this.deleting) return
    // The member may go on choosing while the request is on its way.
    const { selectAll, selectIds, deleteCount } = this
    runInAction(() => (this.deleting = true))
    try {
      await delHistoryApi({ select_all: selectAll ? 1 : 0, feeds: selectIds })
      toast('删除成功~')
      runInAction(() => {
        this.totalCount -= deleteCount
        const kept = this.list.filter(entry => !isChosen({ selectAll, selectIds }, historyKey(entry)))
        // What is gone may come again: the member can read it once more.
        this.list = this.getListWithoutDuplicate([], kept, true)
        this.changeEditMode(false)
        if (selectAll) this.endList()
        if (this.totalCount === 0) this.loaderStatus = 'empty'
      })
      // There are others, which were not loaded.
      if (this.list.length === 0 && this.totalCount > 0) this.initList()
    } catch (error) {
      const text = err_to_msg(error)
      toast(text === unreadableText ? '删除失败,请稍后重试~' : text)
    } finally {
      runInAction(() => (this.deleting = false))
    }
  }

  /** What was not loaded yet is deleted too, even if it is on its way. */
  private endList() {
    this.pages.close()
    this.pages.next = undefined
    this.more = false
    this.loadMoreStatus = 'empty'
  }
}
