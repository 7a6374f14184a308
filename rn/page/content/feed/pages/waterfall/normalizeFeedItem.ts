/*
 * Brings the mixed items of the AI trend list into one card form, so that the columns need not
 * tell an ad from a post by its raw fields. An item is first flattened and judged to be an ad or
 * not, then read, given an id, a uuid and pictures, and an ad goes on through normalizeAdFeed.
 * That last step derives cover, author and texts from whichever fields the ad has.
 */
import { omit } from 'es-toolkit'
import { idIfAny } from '@/core/record/values'
import { uniqueId } from '@/core/util/uniqueId'
import { type ColumnCard, readColumnAd, readColumnCard } from '@/page/content/feed/pages/waterfall/ColumnCard'
import type { VideoRecord } from '@/page/record/gossip/VideoRecord'

/** Of ads in two columns. */
const template = { picture: 42, video: 43 }

const isAdKind = (kind: unknown) => kind === 'ai_trend_ad' || kind === 'ai_trend_video_ad'

type Item = { newAdStyle?: object; template_id?: unknown; is_ai_ad?: unknown; card_type?: unknown }

/**
 * The key ad_id counts by its presence, so an ad_id of null still marks an ad. Number() lets a
 * template_id of "42" count like 42.
 */
export const isAdFeed = (item: Item) =>
  Boolean(item.is_ai_ad) ||
  isAdKind(item.card_type) ||
  'ad_id' in item ||
  Object.values(template).includes(Number(item.template_id))

/** An item of the list about clever machines, in the one form that its columns know. */
export function normalizeFeedItem(item: Item): ColumnCard {
  // Fields of the ad block come last and win over those of the item around it.
  const flat = { ...omit(item, ['newAdStyle']), ...item.newAdStyle }
  // What comes in the block of ads is one, even where its server gave it no number.
  const isAd = Boolean(item.newAdStyle) || isAdFeed(flat)
  // A copy, because the lines below assign to it.
  const card = { ...(isAd ? readColumnAd(flat) : readColumnCard(flat)) }
  // Tried in turn: the id, ad_id, hash, a made-up one. An id of 0 with ad_id 7 becomes "7".
  // Columns key their cards by id, so one must exist.
  if (!idIfAny(card.id)) card.id = String(idIfAny(card.ad_id) || card.hash || uniqueId())
  card.uuid ||= uniqueId()
  if (!card.pics?.length && card.img_list) card.pics = card.img_list.map(pictureOf)
  return isAd ? normalizeAdFeed(card) : card
}

export function normalizeVideo(video: VideoRecord, fallbackCover?: string) {
  const cover = video.turl || video.cover_url || fallbackCover
  return { ...video, w: video.w || video.width, h: video.h || video.height, turl: cover, tpath: cover }
}

/** An ad with the fields of a post. */
export function normalizeAdFeed(item: object): ColumnCard {
  const ad = readColumnAd(item)
  const { brand, icon, extra, img_list: [image] = [], pics = [] } = ad
  // With the video template a video object is enough. Any other template needs one with a url, or
  // the ad counts as a picture.
  const isVideo = ad.template_id === template.video ? Boolean(ad.video) : Boolean(ad.video?.url)
  const video = isVideo && ad.video ? normalizeVideo(ad.video, ad.video.cover_url || image?.url) : undefined
  const label = extra?.click_area?.title

  // In order of preference: the cover of the video with the size of the video, then the first
  // image. A 16 by 9 video with a cover gives a picture of 16 by 9.
  const covers = [
    video?.turl ? { ...sourcesOf(video.turl), tx: video.w, ty: video.h } : undefined,
    image && pictureOf(image),
  ]
  // The raw fields are spread first so that the derived ones replace them. The ad's own pictures
  // stay if the first has both sides, otherwise one cover takes their place.
  return {
    ...ad,
    is_ai_ad: true,
    card_type: video ? 'ai_trend_video_ad' : 'ai_trend_ad',
    pics: pics[0]?.tx && pics[0].ty ? pics : covers.filter(cover => cover !== undefined).slice(0, 1),
    video,
    author_info: ad.author_info ?? authorOf(brand, icon),
    text: ad.text || label || '',
    ad_track_list: ad.ad_track_list ?? ad.track_list ?? [],
    ad_expire_time: ad.ad_expire_time || ad.expire_time,
    ad_landing_url: ad.ad_landing_url || ad.landing_url,
    ad_brand: ad.ad_brand || brand,
    ad_icon: ad.ad_icon || icon,
    ad_desc: ad.title || ad.ad_desc || label || ad.text || '',
    ad_animation_delay: ad.ad_animation_delay || extra?.ad_show_delay || 0,
  }
}

const sourcesOf = (url: string) => ({ url, turl: url, tpath: url })

type Image = NonNullable<ColumnCard['img_list']>[number]

/**
 * A width or height of 0 falls through to tx or ty.
 */
const pictureOf = ({ url, width, height, tx, ty }: Image) => ({
  ...sourcesOf(url),
  tx: width || tx,
  ty: height || ty,
})

const authorOf = (brand = '', avatar?: string) => ({
  realname: brand || '广告',
  company: brand,
  position: '',
  compos: brand,
  avatar,
})
