import { action, computed, makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { ViewToken } from 'react-native'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { StorePages } from '@/core/list/StorePages'
import { changeRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import type { CommunicationRecord } from '@/page/job/contact/CommunicationRecord'
import { getCurrentTalk, type Talks, tellTalkSeen } from '@/page/job/contact/communicationRequests'
import { firstOther, type TalkCursor, type TalkPage, type TalkSource } from '@/page/job/contact/talkSources'

/** What a tab tells besides of a card that was seen. */
const tellMore = ({ id, mid, uid: u2, is_history = 0, anonymous = 0 }: CommunicationRecord) => ({
  id,
  mid,
  u2,
  is_history,
  anonymous,
})

/** With whom the member has talked about jobs. */
export class CommunicationStore {
  data: readonly CommunicationRecord[] = []
  /** What the first page says beside its talks. */
  beside: Talks = {}
  loaderStatus: LoadStatus = 'loading'
  loadMoreStatus: LoadStatus = 'success'
  loaderErrorMsg = ''
  readonly pages: StorePages<TalkPage, TalkCursor>
  private readonly reported = new Set<unknown>()

  constructor(
    source: TalkSource,
    /** It is one of several tabs. */
    private readonly isTab = false,
  ) {
    this.pages = new StorePages<TalkPage, TalkCursor>(this, {
      ask: source,
      take: ({ list, beside }, isFirst) => {
        this.data = isFirst ? list : [...this.data, ...list]
        if (isFirst) this.beside = beside ?? {}
        return undefined
      },
      keyOf: ({ id }) => id,
    })
    makeObservable(this, {
      data: observableRef,
      beside: observableRef,
      loaderStatus: observable,
      loadMoreStatus: observable,
      loaderErrorMsg: observable,
      firstOlder: computed,
      firstAnonymous: computed,
      canLoadOther: computed,
      onClearAnonymous: action,
    })
  }

  // Above both stands a title.
  get firstOlder() {
    return this.data.find(({ is_history }) => is_history === 1)?.id
  }

  get firstAnonymous() {
    return this.data.find(({ anonymous }) => anonymous === 1)?.id
  }

  /** The recent talks are at their end, and nobody has asked for the older ones. */
  get canLoadOther() {
    const hasOlder = Boolean(this.beside.countInfo?.has_history_record)
    return this.loadMoreStatus === 'empty' && hasOlder && this.firstOlder === undefined
  }

  readonly loadOther = () => {
    this.pages.next = firstOther
    return this.pages.loadMore()
  }

  readonly onForceRefresh = () => {
    if (this.loaderStatus === 'success' || this.loaderStatus === 'empty') this.pages.refresh()
  }

  readonly onClearAnonymous = () => {
    if (!this.pages.isShown) return
    this.data = this.data.filter(({ anonymous }) => anonymous !== 1)
    // None of them that is still on its way comes back.
    this.pages.close()
    this.pages.next = undefined
    this.loadMoreStatus = 'empty'
    if (this.data.length === 0) this.loaderStatus = 'empty'
  }

  /** Each card counts once for as long as the list is there. */
  readonly onViewableItemsChanged = ({ viewableItems }: { viewableItems: readonly ViewToken[] }) => {
    for (const { item, index } of viewableItems as readonly ViewToken<CommunicationRecord>[]) {
      if (this.reported.has(item.id)) continue
      this.reported.add(item.id)
      ping('communication_list.recent_contact_card.show', {
        position_no: index,
        is_new: item.is_new,
        tags: (item.tags ?? []).map(({ text }) => text).join(','),
        ...(this.isTab && tellMore(item)),
      })
      tellTalkSeen(item)
    }
  }

  /** The member was in a talk: its card shows what became of it. */
  async comeBackFrom(mid: unknown) {
    const talk = this.data.find(talk => isSameId(talk.mid, mid))
    if (!talk || (this.isTab && talk.anonymous === 1)) return
    const { data } = await getCurrentTalk(talk.id).catch(() => ({ data: undefined }))
    // Meanwhile the list may have come anew.
    const shown = this.data.find(({ id }) => id === talk.id)
    if (!data || !shown) return
    runInAction(() => changeRecord(shown, () => Object.assign(shown, data)))
    tellTalkSeen(shown)
  }
}
