import { toast } from '@/core/message/toast'
import type { HotListStore } from '@/page/job/choose/HotListStore'
import type { SearchListStore } from '@/page/job/choose/SearchListStore'
import type { TagItemStore } from '@/page/job/choose/TagItemStore'

interface Stores {
  items: TagItemStore
  hot: HotListStore
  search: SearchListStore
}

const mostCustomTags = 8

/** Chooses a tag in the member's own words: the given one, or what is typed into the search. */
export function addCustomTag({ items, hot, search }: Stores, text = search.keyword.trim()) {
  const custom = items.tags.filter(tag => !hot.words.includes(tag))
  if (text && !items.tags.includes(text)) {
    if (custom.length < mostCustomTags) items.toggle(text)
    else toast(`最多支持${mostCustomTags}个自定义标签`)
  }
  search.type('')
}
