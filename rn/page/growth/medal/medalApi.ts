/*
 * Asks the server for medals and brings each answer into a known shape: every call passes its
 * reply through replied and then through readAs with a record. Two calls read the wall or a single
 * medal, and two change a medal.
 */
import { type MedalItem, medalItem } from '@/core/member/medalItem'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'
import { devHost, ktGet } from '@/core/request/ktRequest'
import { replied } from '@/page/growth/replied'

const path = '/go_tamsk/external/v2'

const medalGroup = record({ title: text, medals: listOf(medalItem) })
const wall = record({ medal_groups: listOf(medalGroup) })
export interface MedalWall extends Shaped<typeof wall> {}

export const getAllMedalsApi = () => ktGet(`${path}/get_my_medals`, {}, devHost()).then(replied).then(readAs(wall))

/** Beside the medal's own fields the names stand here alone until the server's own are known. */
const medalInfo = record({
  medal: record({ medal_desc: text }),
  rules: listOf(record({ title: text, text })),
})

export async function getMedalInfoApi(medal_id: MedalItem['medal_id']) {
  // Reads only what the medal record lacks; the medal itself is read from the same answer by
  // medalItem below.
  const reply = await ktGet(`${path}/get_medal_info`, { medal_id }, devHost()).then(replied).then(readAs(medalInfo))
  const medal = medalItem(reply.medal)
  // A plain object with a msg and not an Error, so whoever catches it has to read msg.
  if (!medal) throw { msg: '没有找到这枚徽章' }
  // Rules fall back to an empty list, which lets MedalView map over them unchecked. The
  // description may be missing.
  return { medal, desc: reply.medal?.medal_desc, rules: reply.rules ?? [] }
}

export type MedalInfo = Awaited<ReturnType<typeof getMedalInfoApi>>

/**
 * The medal may be absent from the answer, so callers need a way on without it.
 */
const changed = record({ medal: medalItem })

/** Both answer the medal as it is now, where the server tells. */
export const updateMedalStatusApi = (params: { medal_id: MedalItem['medal_id']; status: number }) =>
  ktGet(`${path}/award_medal`, { ...params }, devHost(), { outlivesPage: true })
    .then(replied)
    .then(readAs(changed))

export const giveMedalApi = (medal_id: MedalItem['medal_id']) =>
  ktGet(`${path}/give_medal`, { medal_id }, devHost(), { outlivesPage: true }).then(replied).then(readAs(changed))
