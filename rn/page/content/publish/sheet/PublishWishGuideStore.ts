import { action, makeObservable, observable } from 'mobx'
import { askHostAll, inTime, readAnswer } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { setCacheData } from '@/core/storage/hostStorage'

type MemberId = number | string

const keyOf = (member: MemberId) => `show_add_wish_guide_${member}`

/** The guide that follows a member's first published wish. */
export class PublishWishGuideStore {
  showPublishWishGuide = false

  constructor() {
    makeObservable(this, { showPublishWishGuide: observable, setShowPublishWishGuide: action })
  }

  /** Whether the member has seen it on this phone; nothing when not. Rejects when the host cannot read what it stored. */
  readonly checkAddWishGuide = async (member: MemberId) => {
    const answer = await inTime(askHostAll(KeltoNative.getCacheData, keyOf(member)))
    if (KeltoNative.getCacheData && !answer?.length) throw new Error('The host could not read its storage')
    const { shown } = readAnswer<unknown>(answer?.[0], {}) as { shown?: boolean }
    return shown
  }

  readonly setShowPublishWishGuide = (show: boolean, member: MemberId) => {
    this.showPublishWishGuide = show
    if (show) setCacheData(keyOf(member), { shown: true })
  }
}
