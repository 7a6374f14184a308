import { ApiFeedListStore } from '@/page/content/feed/list/ApiFeedListStore'

/** The hot posts for guests. */
export class GuestHotPostsStore extends ApiFeedListStore {
  constructor() {
    super()
    this.setApi('feed/v6/hot_posts_list_guest')
  }
}
