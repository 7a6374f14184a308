import useSWR from 'swr'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import cardGold from '@/resource/member/centre/cardGold.png'
import play from '@/resource/video/play.png'

const video = record({ index: number, seen: flag, video_index: number, title: text, sub_title: text, type: text })

/** A card of the row in which new members learn what a membership is good for. */
interface NoviceVideo extends Shaped<typeof video> {}

export const VIDEO_LIST: readonly NoviceVideo[] = [
  { video_index: 1, title: '如何找到你的', sub_title: '职场贵人' },
  { video_index: 2, title: '成为会员', sub_title: '能加多少好友' },
  { video_index: 3, title: '申请好友', sub_title: '对方不通过怎么办' },
  { video_index: 4, title: '会员每月', sub_title: '能提升影响力吗' },
]

/** Ends the row. */
export const LAST_CHILD: NoviceVideo = {
  type: 'last_child',
  index: -1,
  seen: false,
  video_index: -1,
  title: '',
  sub_title: '',
}

/** Lies behind each card. */
export const CARD_BG = cardGold
export const PLAY_ICON = play

const key = 'novice_tutorial_video_index_rank'

const fetchVideos = async () => {
  const { data = [] } = await kel_get(`member/uh/${key}`).then(readAs(record({ data: listOf(video) })))
  return data.map(item => ({ ...item, ...VIDEO_LIST.find(({ video_index }) => video_index === item.index) }))
}

/** In the server's order. Without an answer the last card stands there alone. */
export function useNoviceTutorialVideos() {
  const { data = [], mutate } = useSWR(key, fetchVideos, { revalidateIfStale: false })
  return { data: [...data, LAST_CHILD], mutate }
}
