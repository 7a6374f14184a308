import { action, makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { err_to_msg } from '@/core/request/RequestError'
import {
  askCommunityNotices,
  type NoticeEntry,
  removeAllBadgeApi,
} from '@/page/content/notice/community/communityNoticeApi'
import { ITEM_CONFIGS, type NoticeKindConfig } from '@/page/content/notice/community/noticeKinds'
import type { InteractionNotice } from '@/page/content/notice/interaction/InteractionNotice'

/** A kind of notices, as the hub shows it. */
export interface CommunityNoticeEntry extends NoticeEntry, NoticeKindConfig {
  /** Stays as it was loaded: the kind's list marks as many as new. */
  original_new_cnt: number
}

export class CommunityNoticeStore {
  loaderStatus: LoadStatus = 'loading'
  /** What the failure says. */
  loaderErrorMsg = ''
  /** In the server's order. Entries are replaced, never changed: a tap still knows what it met. */
  noticeForRender: readonly CommunityNoticeEntry[] = []

  constructor() {
    makeObservable(this, {
      loaderStatus: observable,
      loaderErrorMsg: observable,
      noticeForRender: observableRef,
      delete1Badge: action,
      deleteAllBadge: action,
    })
  }

  /** Fails when nothing has come. */
  async init() {
    runInAction(() => {
      this.loaderStatus = 'loading'
    })
    try {
      const { list } = await askCommunityNotices()
      if (!list) throw new Error('加载失败')
      runInAction(() => {
        this.noticeForRender = list.flatMap(withConfig)
        this.loaderStatus = this.noticeForRender.length > 0 ? 'success' : 'empty'
      })
    } catch (error) {
      runInAction(() => {
        this.loaderStatus = 'error'
        this.loaderErrorMsg = err_to_msg(error, '加载失败')
      })
      throw error
    }
  }

  /** One notice was opened. */
  delete1Badge({ notice_type }: CommunityNoticeEntry, item: InteractionNotice, index: number) {
    const entry = this.noticeForRender.find(entry => entry.notice_type === notice_type)
    if (!entry?.items?.[index]?.is_new) return
    const items = entry.items.map((other, place) => (place === index ? { ...item, is_new: false } : other))
    this.replace({ ...entry, items, new_cnt: Math.max(0, (entry.new_cnt ?? 0) - 1) })
  }

  /** All notices of a kind were opened. */
  deleteAllBadge({ notice_type }: CommunityNoticeEntry) {
    const entry = this.noticeForRender.find(entry => entry.notice_type === notice_type)
    if (!entry?.new_cnt) return
    this.replace({ ...entry, items: entry.items?.map(item => ({ ...item, is_new: false })), new_cnt: 0 })
  }

  private replace(changed: CommunityNoticeEntry) {
    this.noticeForRender = this.noticeForRender.map(entry =>
      entry.notice_type === changed.notice_type ? changed : entry,
    )
    // The server can only clear all kinds at once. What it still counts comes back when the hub is opened again.
    if (this.noticeForRender.every(({ new_cnt }) => !new_cnt)) removeAllBadgeApi().catch(() => {})
  }
}

/** Kinds that this version does not know have neither a name nor a list. The newest notices come first. */
function withConfig(entry: NoticeEntry): CommunityNoticeEntry[] {
  const { notice_type, new_cnt = 0, items } = entry
  const config = ITEM_CONFIGS[notice_type]
  if (!config) return []
  return [
    {
      ...entry,
      ...config,
      original_new_cnt: new_cnt,
      items: items?.map((item, index) => (index < new_cnt ? { ...item, is_new: true } : item)),
    },
  ]
}
