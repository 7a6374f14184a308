import { changeRecord } from '@/core/store/sharedRecord'
import type { Gossip, GossipMenuEntry } from '@/page/record/gossip/Gossip'

/** What members do to a post and take back: the entry of its menu for each. */
const switches = {
  follow: [
    { type: 109, text: '关注该内容' },
    { type: 110, text: '取消关注该内容' },
  ],
  showInProfile: [
    { type: 107, text: '在社区身份主页展示' },
    { type: 108, text: '取消在社区身份主页展示' },
  ],
}

export type MenuSwitch = keyof typeof switches

/** Once it is done, the menu offers the opposite. */
export function switchMenuEntry(gossip: Gossip, name: MenuSwitch, isDone: boolean) {
  const entries = switches[name]
  const [outdated, offered] = isDone ? entries : entries.toReversed()
  const switched = <Entry extends GossipMenuEntry>(entry: Entry): Entry =>
    entry.type === outdated?.type ? { ...entry, ...offered } : entry
  const items = gossip.unwill_v2?.items?.map(item => ({ ...switched(item), sub_items: item.sub_items?.map(switched) }))
  if (items) changeRecord(gossip, () => (gossip.unwill_v2 = { ...gossip.unwill_v2, items }))
}
