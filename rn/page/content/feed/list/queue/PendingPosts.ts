import { action, makeObservable, observableRef } from 'mobx'
import { isSameId } from '@/core/util/isSameId'
import { type AddedPosts, showTop } from '@/page/content/feed/list/queue/AddedPosts'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** The member's own posts while they are on their way, the newest first. A list holds them, and shows them above its own. */
export class PendingPosts<Row extends object = FeedItem> {
  rows: readonly Row[] = []

  constructor(private readonly itemOf: (row: Row) => FeedItem) {
    makeObservable(this, { rows: observableRef, add: action, change: action, remove: action, keep: action })
  }

  /** Those that are shown already, here or in the list, may be told of twice. */
  add(rows: readonly Row[], shown: readonly Row[], scrollViewRef?: AddedPosts['scrollViewRef']) {
    const fresh = rows.filter(row => !shown.some(this.isOf(this.itemOf(row))))
    if (fresh.length === 0) return
    this.rows = [...fresh, ...this.rows]
    showTop(scrollViewRef)
  }

  /** A post goes on, or has failed. `next` answers what is shown of it from now on. */
  change(post: FeedItem, next: (shown: Row) => Row) {
    const shown = this.rows.find(this.isOf(post))
    const changed = shown && next(shown)
    if (changed && changed !== shown) this.rows = this.rows.map(row => (row === shown ? changed : row))
  }

  readonly remove = (posts: readonly FeedItem[] = []) => this.keep(row => !posts.some(post => this.isOf(post)(row)))

  keep(stays: (row: Row) => boolean) {
    if (!this.rows.every(stays)) this.rows = this.rows.filter(stays)
  }

  /** The host's queue names a post by its hash. */
  readonly isOf =
    ({ hash }: FeedItem) =>
    (row: Row) =>
      isSameId(this.itemOf(row).hash, hash)
}
