/*
 * Keeps a wallet of particles for each member and exchanges them for coins. A wallet comes into
 * being when first asked for, with an invented history, and is then stored and changed in place.
 * Its particles equal the sum of the ledger's amounts, so both have to change together.
 */
import dayjs from 'dayjs'
import type { World } from './createWorld'
import { purseOf } from './memberOrders'
import { worldPart } from './worldPart'

export const grainProducts = [
  { product_id: 1, title: '10 栖点', price: 100, coins: 10 },
  { product_id: 2, title: '60 栖点', price: 500, coins: 60 },
  { product_id: 3, title: '300 栖点', price: 2000, coins: 300 },
]

interface GrainEntry {
  id: number
  title: string
  /** Below 0 where they were spent. */
  amount: number
  crtime: string
}

const reasons = ['每日签到', '发布动态', '评论被点赞', '完善资料', '邀请好友']
const at = (time: number) => dayjs(time).format('YYYY-MM-DD HH:mm:ss')

const wallets = worldPart(() => new Map<number, { particles: number; ledger: GrainEntry[] }>())

const firstEntries = (start: number): GrainEntry[] =>
  Array.from({ length: 25 }, (_, i) => {
    // True for i = 5, 11, 17 and 23, so four entries cost 100 each and the starting balance comes
    // to 620.
    const isSpent = i % 6 === 5
    const title = isSpent ? '兑换 10 栖点' : (reasons[i % reasons.length] ?? '')
    // The oldest entry earns 260 because the next one spends 100; the usual 10 would take the
    // running balance to -90.
    const earned = i === 24 ? 260 : 10 + (i % 4) * 20
    return { id: 25 - i, title, amount: isSpent ? -100 : earned, crtime: at(start - i * 20 * 3_600_000) }
  })

export function grainWalletOf(world: World, member: number) {
  const known = wallets(world).get(member)
  if (known) return known
  const ledger = firstEntries(world.start)
  const wallet = { particles: ledger.reduce((sum, { amount }) => sum + amount, 0), ledger }
  wallets(world).set(member, wallet)
  return wallet
}

/** Answers whether there were enough. */
export function exchangeGrains(world: World, member: number, { title, price, coins }: (typeof grainProducts)[number]) {
  const wallet = grainWalletOf(world, member)
  if (wallet.particles < price) return false
  wallet.particles -= price
  // Relies on the newest entry being first: after the initial 25 this gives 26.
  const id = (wallet.ledger[0]?.id ?? 0) + 1
  wallet.ledger.unshift({ id, title: `兑换 ${title}`, amount: -price, crtime: at(Date.now()) })
  purseOf(world, member).coins += coins
  return true
}
