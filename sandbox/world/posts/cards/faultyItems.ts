import type { FeedItem } from '@/page/record/feed/FeedItem'

/** What a server sends on a bad day. */
export const faultyItems = [
  { id: 88001, config: {}, style999: { text: '来自未来版本的卡片' } },
  { id: 88002, style1: null, config: null, common: null },
  { id: 88003, style1: { text: '这条动态没有作者，也没有互动数据，但是它努力地出现了。' } },
  { config: {}, common: {}, style1: { header: { title: '没有编号的人' }, text: '我没有 id，请不要给我点赞。' } },
  {
    id: '88005',
    config: { can_delete: '1' },
    common: { action_bar: { like_cnt: '7' } },
    style1: { text: 42, imgs: [null] },
  },
] as unknown as FeedItem[]
