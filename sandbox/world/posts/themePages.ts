import type { World } from '../createWorld'
import { gossips } from '../gossip/gossips'
import { worldPart } from '../worldPart'
import { furtherCards } from './cards/furtherCards'
import type { FeedEntry } from './homePages'
import { postExtras } from './postExtras'
import { cardPosts, posts } from './posts'

interface ThemePage {
  page_tab: string
  bg_color: string
  title: string
  intro: string
  rules: string[]
  /** "1" pins the numbers below the title bar. */
  rank_bar: string
  btn_url?: string
}

/** What the page of a theme says above its posts. */
export const themePageOf = (theme: number): ThemePage => ({
  page_tab: `theme_${theme}`,
  bg_color: '#F4F5FA',
  title: '职场帮帮忙',
  intro: '有问题的人提问，有办法的人回答。一句也行。',
  rules: [
    '说清楚你遇到了什么、已经试过什么。',
    '回答别人的时候，假设对方今天已经很累了。',
    '帮上忙的回答会被标记，每周五公布一次。',
    '不发广告，不留联系方式，不评价别人的老板。',
  ],
  rank_bar: theme === 35 ? '0' : '1',
  btn_url: theme === 35 ? undefined : `vornkelto://postpub?theme_id=${theme}`,
})

/** The posts of a theme. The first one also gathers every card that lists can hold, in all their states. */
export const themeEntries = (world: World, theme: number) => {
  const own = posts(world)
    .filter(({ id }) => postExtras[id]?.theme === theme)
    .map(({ id }): FeedEntry => ({ post: id }))
  if (theme !== 31) return own
  const isOwn = (entry: FeedEntry) => 'post' in entry && own.some(known => 'post' in known && known.post === entry.post)
  return [...own, ...allCards(world).filter(entry => !isOwn(entry))]
}

const allCards = worldPart((world): FeedEntry[] => {
  const anonymous = gossips(world).slice(0, 6)
  return [
    ...posts(world)
      .slice(0, 12)
      .map(({ id }): FeedEntry => ({ post: id })),
    ...cardPosts(world).map(({ id }): FeedEntry => ({ post: id })),
    ...anonymous.map(({ id }, index): FeedEntry => ({ gossip: id, as: index % 2 ? 'style35' : 'style44' })),
    ...furtherCards.map(card => ({ card })),
  ]
})
