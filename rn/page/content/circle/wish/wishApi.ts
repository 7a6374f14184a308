import type { Shape } from '@/core/record/Shape'
import { answered } from '@/core/request/answered'
import { ktGet } from '@/core/request/ktRequest'
import type { RequestError } from '@/core/request/RequestError'
import { circlePaths } from '@/page/content/circle/api/circlePaths'
import { marquee, openWish, ranking, wishCards, wishText } from '@/page/content/circle/wish/wishRecords'

const path = 'go_gossip_zephrin/external/v2/'

/** The reply, and in it what the shape describes. */
async function ask<Data>(address: string, params: object, shape: Shape<Data>) {
  const reply = answered(await ktGet<{ data?: unknown }>(address, params))
  return { ...reply, data: shape(reply.data) }
}

/** Where no server has answered, the member reads this text. */
const orSay = (message: string) => (error: RequestError) => {
  throw Number.isNaN(Number(error.err_code)) ? { ...error, msg: message, message } : error
}
const notLoaded = orSay('加载失败，请检查网络状态后重试')

interface CardsQuery {
  /** This wish, and after it others of its circle. */
  gid?: string
  webcid?: string
  page: number
  count?: number
}

export const getWishCardListApi = ({ gid = '', page, count = 10, webcid = '' }: CardsQuery) =>
  ask(`${path}get_all_wish_cards`, { gid, page, count, webcid }, wishCards).catch(notLoaded)

export const getInternWishCardListApi = ({ page, count = 10 }: Pick<CardsQuery, 'page' | 'count'>) =>
  ask(`${path}intern/get_wish_cards`, { page, count }, wishCards)

export const getWishCardTextApi = (params: object, isIntern: boolean) =>
  ask(`${path}${isIntern ? 'intern/' : ''}generate_wish_card_text`, params, wishText).catch(orSay('生成失败，请重试'))

export const getRankDataApi = () => ask(`${path}intern/get_wish_card_ranking`, {}, ranking).catch(notLoaded)

/** Whether the member of a circle is invited to publish a wish. */
export const getOpenWishCardData = (webcid: number | string) => ask(circlePaths.openWish, { webcid }, openWish)

export const getWishCardMarqueeData = (isIntern: boolean) =>
  ask(isIntern ? circlePaths.internWishMarquee : circlePaths.wishMarquee, {}, marquee)
