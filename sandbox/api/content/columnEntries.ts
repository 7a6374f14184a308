import type { AdRecord } from '@/page/record/ad/AdRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { ad } from '../../world/ads'
import type { World } from '../../world/createWorld'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import { trends } from '../../world/gossip/trends'
import type { Person } from '../../world/people'
import { companyUrl, gossipPictureUrl, pictureUrl } from '../pictures/urls'
import { gossipFeedItem, gossipRecord } from './gossipRecord'

/** Lists of two columns name the sizes of pictures otherwise. Of each fifth post the server does not know them. */
function columnRecord(post: AnonymousPost, world: World, member: Person) {
  const isMeasured = post.id % 5 !== 0
  const pics = post.pictures.map(({ w, h }, index) => {
    const url = gossipPictureUrl(post.id, index + 1)
    return { url, turl: url, tpath: url, ...(isMeasured && { tx: w, ty: h }) }
  })
  return { ...gossipRecord(post, world, member), pics }
}

const pictureAd: AdRecord = {
  ...ad(
    90401,
    gossipPictureUrl(74005, 1),
    '半日茶馆',
    '它画的那杯，我们真的做出来了',
    '六根吸管，可以和六位同事一起喝。',
  ),
  template_id: 42,
  icon: pictureUrl(51603, 1),
}

const videoAd: AdRecord = {
  ...ad(90402, '/videos/market.webp', '灶边生鲜', '凌晨三点的菜市场', '替你去看过了，今天的菠菜很好。'),
  template_id: 43,
  icon: companyUrl(312),
  video: { url: '/videos/market.webm', cover_url: '/videos/market.webp', width: 360, height: 360 },
}

const isTrend = ({ id }: AnonymousPost) => id >= trends.firstId && id < trends.firstId + trends.posts.length

/** The items of the tab about clever machines, with two ads among them. */
export function trendItems(world: World, member: Person) {
  const [shown, others] = [gossips(world).filter(isTrend), gossips(world).filter(post => !isTrend(post))]
  const [withPictures, without] = [
    others.filter(post => post.pictures.length),
    others.filter(post => !post.pictures.length),
  ]
  const records = (posts: AnonymousPost[]) => posts.map(post => columnRecord(post, world, member))
  // The second page holds nothing that has a place in two columns.
  return [
    ...records(shown.slice(0, 4)),
    { newAdStyle: pictureAd },
    ...records(shown.slice(4, 9)),
    ...records(without.slice(0, 10)),
    ...records(shown.slice(9)),
    videoAd,
    ...records(withPictures),
  ] as unknown as FeedItem[]
}

/** Other tabs of two columns get each post in its block. */
export const columnItems = (world: World, member: Person) =>
  gossips(world).map(
    (post): FeedItem => ({
      ...gossipFeedItem(post, world, member),
      style44: columnRecord(post, world, member),
    }),
  )
