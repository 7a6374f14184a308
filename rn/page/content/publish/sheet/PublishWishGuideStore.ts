import { action, makeObservable, observable } from 'mobx'
import { getCacheData, setCacheData } from '@/core/storage/hostStorage'

type MemberId = number | string

const keyOf = (member: MemberId) => `show_add_wish_guide_${member}`

/** The guide that follows a member's first published wish. */
export class PublishWishGuideStore {
  showPublishWishGuide = false

  constructor() {
    makeObservable(this, { showPublishWishGuide: observable, setShowPublishWishGuide: action })
  }

  /** Whether the member has seen it on this phone; nothing when not. */
  readonly checkAddWishGuide = async (member: MemberId) =>
    (await getCacheData<{ shown?: boolean }>(keyOf(member)))?.shown

  readonly setShowPublishWishGuide = (show: boolean, member: MemberId) => {
    this.showPublishWishGuide = show
    if (show) setCacheData(keyOf(member), { shown: true })
  }
}
