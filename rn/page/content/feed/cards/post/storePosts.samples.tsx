/*
 * Builds the samples of the cards that read their post from a PostCardStore. For one card, cards
 * makes a sample of each post under the same settings, then repeats 九张图 in further looks, and
 * sends both through allOnStage. Settings are laid over the defaults and a look over the settings,
 * so a look holds only what differs.
 */
import { mapValues } from 'es-toolkit'
import type { ComponentType } from 'react'
import { allOnStage } from '@/components/sample/onStage'
import { samplesOf } from '@/components/sample/Samples'
import { getJobFeedConfig, getNetworkFeedCardConfig } from '@/page/content/feed/cards/post/cardExperiments'
import { PostCard } from '@/page/content/feed/cards/post/PostCard'
import { SocialPostCardBasic } from '@/page/content/feed/cards/post/SocialPostCardBasic'
import { SocialPostCardView } from '@/page/content/feed/cards/post/SocialPostCardView'
import type { StorePostProps } from '@/page/content/feed/cards/post/StorePostFrame'
import { samplePosts } from '@/page/content/feed/cards/post/samplePosts'
import { PostCardStore } from '@/page/content/feed/cards/stores/PostCardStore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * The props of the frame become optional, as propsOf fills in the store and idx; what a card
 * demands beyond them stays required.
 */
type Settings<Props> = Omit<Props, keyof StorePostProps> & Partial<StorePostProps>

/** The card with each of the posts, and further looks of the first one. */
function cards<Props extends StorePostProps>(
  Card: ComponentType<Props>,
  key: 'style1' | 'style46',
  settings: Settings<Props>,
  looks: Record<string, Partial<Settings<Props>>>,
) {
  const propsOf = ({ item, block }: (typeof samplePosts)['平常'], look?: object) => {
    // The block must lie under the very key that the store is given.
    const dataStore = new PostCardStore({ ...item, [key]: block } as FeedItem, key)
    return { dataStore, idx: 0, isV6: true, ...settings, ...look } as unknown as Props
  }
  // The looks are spread last, so one named like a post would replace that post's sample.
  const samples = samplesOf(Card, {
    ...mapValues(samplePosts, sample => propsOf(sample)),
    ...mapValues(looks, look => propsOf(samplePosts.九张图, look)),
  })
  return { ...samples, states: allOnStage(samples.states) }
}

/**
 * lines picks the line layout and, from 1 on, also turns on the new friend button: layout(2) gives
 * the third line layout with showNewStyle true.
 */
const layout = (lines: number, job = 0) => ({
  jobFeedConfig: getJobFeedConfig(job),
  networkFeedCardConfig: getNetworkFeedCardConfig(lines),
  addFriendPostConfig: { showNewStyle: lines > 0 },
})

export default [
  cards(SocialPostCardView, 'style46', layout(0), {
    三行: layout(1),
    紧凑: layout(2),
    热榜: { showTopTen: true, idx: 2 },
    新的不感兴趣: { isInUnwillAb: true },
  }),
  cards(SocialPostCardBasic, 'style46', {}, { 旧样式: { isV6: false } }),
  cards(
    PostCard,
    'style1',
    {},
    {
      旧样式: { isV6: false },
      热榜: { showTopTen: true, idx: 3 },
      我投的稿: { scene: 'my_submitted_feed', showViews: true },
    },
  ),
]
