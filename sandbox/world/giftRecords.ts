/*
 * Keeps who gave which gift to whom, and what members have bought but not given yet. The first
 * records are worked out from the gift walls, with a row of gifts sent by 1001 added; later ones
 * are put in front. takeGift uses up a gift from the bag or pays from the purse but writes no
 * record, so recordGift is a separate step once it has answered true.
 */
import { coinsOf } from './coinOrders'
import type { World } from './createWorld'
import { giftKinds, giftWalls } from './giftWalls'
import { purseOf } from './memberOrders'
import { samplePeople } from './people'
import { worldPart } from './worldPart'

const hour = 3_600_000
const day = 24 * hour

interface GiftRecord {
  id: number
  gift_id: number
  from: number
  to: number
  /** In milliseconds. */
  at: number
  isAnonymous?: boolean
  description: string
}

const words = ['谢谢你的分享', '', '祝升职加薪，万事胜意，新的一年也要一起好好吃饭', '辛苦了']

/** Some are of today, some of this year, others older. */
const ages = [0, 2 * day, 40 * day, 400 * day]

const others = (member: number) => samplePeople.filter(({ id }) => id !== member).map(({ id }) => id)
/**
 * The age passed in is a place in the row, not a time: 0 to 3 pick from the ages above, and each
 * step beyond adds a day, so 5 gives 402 days. An index of 0 keeps the giver named.
 */
const sample = (gift_id: number, from: number, to: number, age: number, index: number) => ({
  gift_id,
  from,
  to,
  age: (ages[Math.min(age, 3)] ?? 0) + Math.max(0, age - 3) * day,
  isAnonymous: index % 3 === 1,
  description: words[index % words.length] ?? '',
})

/** Who gave what to whom, the last first. What hangs on a wall was given by somebody. */
export const giftRecords = worldPart((world: World): GiftRecord[] => {
  const received = [...giftWalls(world)].flatMap(([to, { gifts }]) => {
    const givers = others(to)
    return gifts.map((gift, i) => sample(gift, givers[(to + i * 5) % givers.length] ?? 0, to, i, i))
  })
  const friends = others(1001).filter(id => giftWalls(world).get(id)?.gifts.length)
  const sent = Array.from({ length: 23 }, (_, i) => sample(1 + (i % 5), 1001, friends[i] ?? 0, i, 0))
  const given = [...received, ...sent].sort((one, other) => one.age - other.age)
  // The newest gets the highest id and the oldest gets 1; recordGift relies on this when it counts
  // on from the first record.
  return given.map(({ age, ...record }, i) => ({ ...record, id: given.length - i, at: world.start - age }))
})

/** What somebody has bought and not given yet: when each ends, in seconds. */
const giftBags = worldPart(() => new Map<number, { id: number; gift_id: number; exp_time: number }[]>())

export function giftBagOf(world: World, member: number) {
  const firstCount = member === 1001 ? 25 : 0
  // Stored at the first reading, so a bag that was emptied stays empty and is not filled again.
  // Callers change this very array.
  const bag =
    giftBags(world).get(member) ??
    Array.from({ length: firstCount }, (_, i) => ({
      id: i + 1,
      gift_id: 1 + (i % 3),
      exp_time: Math.floor((world.start + i * i * day + hour) / 1000),
    }))
  giftBags(world).set(member, bag)
  return bag
}

const priceOf = (gift: number) => giftKinds.find(({ id }) => id === gift)?.kel_dian ?? 0

/** Answers whether the coins were enough. */
export function buyGifts(world: World, member: number, gift_id: number, count: number) {
  const cost = priceOf(gift_id) * count
  if (coinsOf(world, member) < cost) return false
  purseOf(world, member).coins -= cost
  const bag = giftBagOf(world, member)
  // The 0 lets an empty bag start at id 1; without it the maximum would be -Infinity.
  const last = Math.max(0, ...bag.map(({ id }) => id))
  const exp_time = Math.floor((Date.now() + 365 * day) / 1000)
  bag.push(...Array.from({ length: count }, (_, i) => ({ id: last + i + 1, gift_id, exp_time })))
  return true
}

/** Takes one out of the bag, or pays for it. Answers whether there was one to give. */
export function takeGift(world: World, member: number, gift_id: number) {
  const bag = giftBagOf(world, member)
  const place = bag.findIndex(gift => gift.gift_id === gift_id)
  if (place >= 0) bag.splice(place, 1)
  else if (coinsOf(world, member) < priceOf(gift_id)) return false
  else purseOf(world, member).coins -= priceOf(gift_id)
  return true
}

export function recordGift(world: World, from: number, to: number, gift_id: number) {
  const records = giftRecords(world)
  records.unshift({ id: (records[0]?.id ?? 0) + 1, gift_id, from, to, at: Date.now(), description: '' })
}
