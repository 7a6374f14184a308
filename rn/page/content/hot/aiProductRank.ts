/*
 * Recognises the AI rank among the hot tabs and builds what is shared about it. The page address
 * is made once and used both in the card and in the text of a post. The channel decides which of
 * the two is handed over.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { toJson } from '@/core/host/Json'
import { getResourceUri } from '@/core/share/getResourceUri'
import { Channels } from '@/core/share/ShareConfig'
import type { HotRankTab } from '@/page/content/hot/hotApi'
import logo from '@/resource/gossip/logo.png'

export const AI_PRODUCT_RANK_TAB_NAME = 'ai_tool_rank'

/**
 * Either field may carry the name; no tab at all gives false.
 */
export const isAiProductRankTab = (tab?: Partial<HotRankTab>) =>
  tab?.tab_name === AI_PRODUCT_RANK_TAB_NAME || tab?.id === AI_PRODUCT_RANK_TAB_NAME

const rankUrl = `${AppConfig.node}n/content/hot-rank/ai?tab_id=${AI_PRODUCT_RANK_TAB_NAME}`

/**
 * The card's address also names a rank to open, encoded because the name is Chinese.
 */
export const AI_PRODUCT_RANK_SHARE_DATA = {
  card_title: '栖栖 AI 热度榜',
  card_desc: '实时追踪AI热议，洞察产品真实口碑',
  card_url: `${rankUrl}&ai_rank_tab=${encodeURIComponent('通用大模型')}`,
  card_icon: getResourceUri({ url: logo }),
}

export const AI_PRODUCT_RANK_SHARE_PUBLISH_TEXT = `来看看栖栖 AI 热度榜：${rankUrl}`

/** What goes into a channel: a card, or in the member's own post a text. */
export function resolveAiProductRankSharePayload(channel?: number) {
  // A copy with the plain address, so the shared constant stays as it is.
  if (channel === Channels.KeltoFriend) return { shareData: { ...AI_PRODUCT_RANK_SHARE_DATA, card_url: rankUrl } }
  if (channel !== Channels.KeltoFeed) return { shareData: AI_PRODUCT_RANK_SHARE_DATA }
  // Only this channel gets extraShareData instead of shareData; a missing channel gets the card.
  const extra_infomation = toJson({ link_card_src: 'share' })
  return { extraShareData: { content_text: AI_PRODUCT_RANK_SHARE_PUBLISH_TEXT, extra_infomation } }
}
