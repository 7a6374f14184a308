import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { ktGet } from '@/core/request/ktRequest'
import { pageByMinId } from '@/page/growth/pageByMinId'
import { replied } from '@/page/growth/replied'

/** They stand here alone until the server's own are known. */
const serverPaths = { mall: 'gift/mall', ranking: 'gift/ranking' }

const mallGift = record({ id, name: text, icon: text, kel_dian: number }, 'id')
export interface MallGift extends Shaped<typeof mallGift> {}

export const fetchMall = async () => {
  const { gifts = [] } = await kel_get(serverPaths.mall).then(readAs(record({ gifts: listOf(mallGift) })))
  return { gifts }
}

const bought = record({ result: text, success: flag, reason: text })

export const buyGiftServer = (params: { gift_id: number | string; count: number }) =>
  ktGet('go_tamsk/external/v2/buy_gift', { ...params }, undefined, { outlivesPage: true }).then(readAs(bought))

interface Asker {
  u?: number | string
}

const coins = record({ balance: record({ kelcoin: number }) })

export const getBalance = (params: Asker) =>
  ktGet('kelcoin/balance', { ...params })
    .then(replied)
    .then(readAs(coins))

const bagSize = record({ count: number })
const wallSize = record({ total: number, uniq_total: number })

/** How many coins and gifts the member has. */
export async function getAllData({ u }: Asker) {
  const [bag, wall, { balance }] = await Promise.all([
    ktGet('pay/v5/get_gifts', { uid: u }).then(replied).then(readAs(bagSize)),
    ktGet('pay/v5/get_gift_wall', { uid: u, dst_uid: u }).then(replied).then(readAs(wallSize)),
    getBalance({ u }),
  ])
  return {
    bagCount: bag.count ?? 0,
    giftsTotalCount: wall.total ?? 0,
    giftsWallCount: wall.uniq_total ?? 0,
    kelcoin: balance?.kelcoin ?? 0,
  }
}
export type GiftWallet = Awaited<ReturnType<typeof getAllData>>

const bagItem = record({ id, gift_id: id, exp_time: number }, 'gift_id')

export interface GiftBagItem extends Shaped<typeof bagItem> {}

const bagPage = record({ gifts: listOf(bagItem), has_more: flag })

/** The gifts that can still be given. When they end is told in milliseconds. */
export async function fetchGiftList(page: number) {
  const reply = await kel_get('/pay/v5/get_gifts', { page }, AppConfig.online_url).then(readAs(bagPage))
  const list = (reply.gifts ?? []).map((gift): GiftBagItem => {
    const { exp_time } = gift
    return exp_time === undefined ? gift : { ...gift, exp_time: exp_time * 1000 }
  })
  return [{ list, remain: Boolean(reply.has_more) }, page + 1] as const
}

const wallet = '/n/platform/api/my-wallet/kel-gift'

export const fetchGiftSummary = () => kel_get(`${wallet}-summary`, null, AppConfig.node)

/** Fields of which only the server's makers know. */
export const giftSums = record({ received_count: number, sent_count: number })

const giftMember = record({
  uid: id,
  /** Set when the member shows under a nickname. */
  guid: text,
  avatar: text,
  realname: text,
  trackable_token: text,
})
export interface GiftMember extends Shaped<typeof giftMember> {}

const giftRecord = record(
  {
    id,
    gift_id: id,
    /** Who gave it, on what was received. */
    uinfo: giftMember,
    /** Who has got it, on what was sent. */
    uinfo2: giftMember,
    description: text,
    crtime: text,
  },
  'id',
)
export interface GiftRecord extends Shaped<typeof giftRecord> {}

interface GiftFilter {
  category?: string
  /** 0 for all, 1 for real names, 2 for nicknames. */
  nameType?: number
}

export const fetchGiftHistory = (before_id: number, { category = '', nameType = 0 }: GiftFilter) =>
  kel_get(
    `${wallet}-history`,
    { before_id, count: 10, category, ...(nameType > 0 && { username_type: nameType }) },
    AppConfig.node,
  ).then(pageByMinId(giftRecord))

/** Whether others see what the member has got. */
export const fetchGiftWall = () =>
  kel_get('/n/platform/api/public/gift/get-gift-wall', null, AppConfig.node).then(
    readAs(record({ show_gift_wall: flag })),
  )

const ranked = { id, name: text, avatar: text, compos: text, trackable_token: text, gift_count: number, rank: number }
const rankedMember = record(ranked, 'name')
export interface RankedMember extends Shaped<typeof rankedMember> {}

const ranking = record({ list: listOf(rankedMember), remain: number, header: record(ranked) })

/** Who has got the most gifts, and where the member stands. */
export async function fetchRanking(page: number) {
  const { list, remain, header } = await kel_get(serverPaths.ranking, { page }).then(readAs(ranking))
  return [{ list, remain, extra: header }, page + 1] as const
}
