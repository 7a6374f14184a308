import { uniqBy } from 'es-toolkit'
import { action, makeObservable, observable, observableRef } from 'mobx'
import { AppConfig } from '@/core/config/AppConfig'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import type { MyCard } from '@/core/member/MyCard'
import { readAs } from '@/core/record/record'
import { kel_get } from '@/core/request/kel_get'
import { changeById } from '@/core/store/sharedRecord'
import { serverPaths } from '@/page/person/data/serverPaths'
import type { VisitorUnlocks } from '@/page/profile/visit/VisitorUnlocks'
import { readVisitHistory, type VisitHistoryReply, type VisitRecord } from '@/page/profile/visit/VisitRecord'

/** Which list it is: 1 those who looked at the viewer, 2 those whom the viewer looked at, 0 another one, by its name. */
export interface VisitList {
  FrVisitHistory: number
  from?: string
}

type Blocks = Omit<VisitHistoryReply, 'docs' | 'more' | 'is_member_new_user'>

/** These stay when a new first page says nothing of them. */
const keptBlocks = [
  'mycard',
  'mystatus',
  'my_invisible',
  'get_member_recommend',
  'get_ab_test_result',
  'get_visitor_count',
  'exposure_entry_bar',
  'sum_cards',
] as const

const keyOf = ({ id }: VisitRecord) => String(id)

export class VisitHistoryStore {
  docs: readonly VisitRecord[] = []
  /** What the server says beside the visitors. */
  blocks: Blocks & { is_member_new_user?: boolean } = {}
  /** The viewer's card as the page has it. */
  viewer?: Partial<MyCard> = undefined
  more = false
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly pages = new StorePages(this, {
    ask: async (page: number) => {
      const params = { type: this.list.FrVisitHistory, from: this.list.from, page, count: 20 }
      const reply = await kel_get(serverPaths.visitHistory, params, AppConfig.node).then(readAs(readVisitHistory))
      return [{ ...reply, list: reply.docs, remain: reply.more === 1 }, page + 1] as const
    },
    take: ({ list, remain, ...reply }, isFirst) => {
      const known = this.docs.length
      this.mergeVisitHistoryReply(reply, !isFirst)
      return isFirst ? undefined : this.docs.length > known
    },
    // Who was unlocked or written to meanwhile stays so.
    follow: change => {
      const hear: VisitHistoryStore['updateDoc'] = (id, patch) => change(docs => changeById(docs, id, patch))
      this.awaiting.add(hear)
      return () => this.awaiting.delete(hear)
    },
  })
  /** Pages on their way, which are told of each change. */
  private readonly awaiting = new Set<VisitHistoryStore['updateDoc']>()

  constructor(
    readonly list: VisitList,
    readonly unlocks: VisitorUnlocks,
  ) {
    makeObservable(this, {
      docs: observableRef,
      blocks: observableRef,
      viewer: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
      setViewer: action,
      mergeVisitHistoryReply: action,
      updateDoc: action,
      deleteDoc: action,
    })
  }

  /** The first page was asked for and is here. */
  get init() {
    return this.loaderStatus === 'success' || this.loaderStatus === 'empty'
  }

  /** The list's own answer is newer than what the page has. */
  get mycard() {
    return this.blocks.mycard ?? this.viewer
  }

  readonly setViewer = (viewer?: Partial<MyCard>) => {
    this.viewer = viewer
  }

  mergeVisitHistoryReply({ docs = [], more, ...reply }: VisitHistoryReply, isLoadMore = false) {
    this.docs = uniqBy(isLoadMore ? [...this.docs, ...docs] : docs, keyOf)
    this.more = more === 1
    if (isLoadMore) return
    const { is_member_new_user, is_recruit_mem = false, can_direct_chat = false } = reply
    const blocks: VisitHistoryStore['blocks'] = {
      visit_history_tip: reply.visit_history_tip,
      is_member_new_user: Boolean(is_member_new_user?.is_member_new_user),
      is_recruit_mem,
      can_direct_chat,
    }
    for (const name of keptBlocks) Object.assign(blocks, { [name]: reply[name] || this.blocks[name] })
    this.blocks = blocks
    this.unlocks.setVisitorUnlockInfo(reply.visitor_unlock_info)
  }

  /** The record is replaced: only its row is drawn again. */
  readonly updateDoc = (id: VisitRecord['id'], patch: Partial<VisitRecord>) => {
    this.docs = this.docs.map(doc => (doc.id === id ? { ...doc, ...patch } : doc))
    for (const hear of this.awaiting) hear(id, patch)
  }

  readonly updateCardState = <Field extends keyof VisitRecord>(
    id: VisitRecord['id'],
    field: Field,
    value: VisitRecord[Field],
  ) => this.updateDoc(id, { [field]: value })

  readonly deleteDoc = (id: VisitRecord['id']) => {
    this.docs = this.docs.filter(doc => doc.id !== id)
  }
}
