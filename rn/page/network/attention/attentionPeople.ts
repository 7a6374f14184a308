import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf, hearAll } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import type { Follow } from '@/core/list/Follow'
import { readAs, record } from '@/core/record/record'
import type { Shape, Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { changeRecord } from '@/core/store/sharedRecord'
import { serverPaths } from '@/page/network/data/serverPaths'
import { followContactRows } from '@/page/network/followContacts'
import { contactCardData, isPerson } from '@/page/record/person/ContactCardData'

const pageSize = 10

const options = { follow_options: listOf(text) }

const row = record(
  {
    uid: id,
    card: contactCardData,
    tags: listOf(record({ text })),
    /** The records hand it on. */
    is_new: asItCame<unknown>(),
    /** Of what the member is told about the person; none when they are not watched. */
    ...options,
  },
  'card',
)

/** Somebody whom the member has collected, or watches closely. */
export interface AttentionRow extends Shaped<typeof row> {}

/** Not every row names its person beside the card. */
const namedRow: Shape<AttentionRow> = value => {
  const read = row(value)
  return read && read.uid === undefined ? { ...read, uid: read.card.id ?? read.card.ktid } : read
}

const collected = record({ list: listOf(namedRow), remain: number })

export async function fetchCollected(page: number) {
  const query = { page, count: pageSize }
  const reply = await kel_get(serverPaths.collectedPeople, query, AppConfig.node).then(readAs(collected))
  return [reply, page + 1] as const
}

const watched = record({
  contacts: listOf(person => {
    const card = contactCardData(person)
    return card && { uid: card.id ?? card.ktid, card, ...record(options)(person) }
  }),
  remain: number,
})

export async function fetchWatched(page: number) {
  const query = { page, count: pageSize }
  const { contacts, remain } = await kel_get(serverPaths.watchedPeople, query, AppConfig.node).then(readAs(watched))
  return [{ list: contacts as AttentionRow[] | undefined, remain }, page + 1] as const
}

/** The member watches somebody closely, or no longer. */
export const attentionChanged = inOrder(
  'uid',
  broadcastOf({ action: 'special_attention_change', data: record({ uid: id, ...options }, 'uid') }),
)

/** No options at all end it. */
export async function saveAttention(uid: number | string, follow_options: string[]) {
  const query = { uid2: uid, options: follow_options.join(',') }
  await kel_get(serverPaths.saveWatching, query, AppConfig.node, { outlivesPage: true })
  attentionChanged.send({ uid, follow_options })
}

/** What `saveAttention` rejects with when the member watches as many people as allowed. */
export const tooManyWatched = 30063

export const followAttention: Follow<AttentionRow> = change =>
  hearAll(
    followContactRows(change),
    attentionChanged.hear(({ uid, follow_options }) =>
      change(rows => {
        for (const row of rows) {
          if (isPerson(row.card, uid)) changeRecord(row, () => Object.assign(row, { follow_options }))
        }
      }),
    ),
  )
