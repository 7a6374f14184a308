import type { PostHeader } from '@/page/record/feed/PostBlock'

/** The author of a card, as the headers read it. */
export class CardHeaderStore {
  constructor(readonly data: PostHeader = {}) {}

  get desc() {
    return this.data.desc ?? ''
  }

  /** Nothing stands under the name. */
  get is_single_line() {
    return !this.desc.trim() && !this.data.custom_title?.trim()
  }

  get label() {
    return this.data.label
  }

  get show_label() {
    return Boolean(this.label?.text || this.label?.icon?.turl)
  }
}
