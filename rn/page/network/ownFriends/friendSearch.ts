import { askHost, inTime } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { record } from '@/core/record/record'
import { id, listOf } from '@/core/record/values'
import { forMember } from '@/core/storage/runMemory'
import type { OrderOption } from '@/page/network/list/orderOptions'
import { askAboutFriends } from '@/page/network/ownFriends/friendsApi'
import { type ContactCardData, contactCardData } from '@/page/record/person/ContactCardData'

/** A friend, or the place of a block between them. */
export interface FriendEntry extends ContactCardData {
  type?: 'companyEntry' | 'frontFriends'
}

interface Filter {
  /** Kinds of friends, joined by commas. Empty for all. */
  dtypes: string
  rank: OrderOption
}

const pageSize = 10
const companyEntry: FriendEntry = { type: 'companyEntry', id: 'companyEntry0' }
const frontFriends: FriendEntry = { type: 'frontFriends', id: 'frontFriends0' }

/** The friends of the kinds that were asked for last. */
const lastKinds = forMember(() => ({ dtypes: '', ids: [] as (number | string)[] }))

async function idsOfKinds(dtypes: string) {
  const last = lastKinds()
  if (!dtypes) Object.assign(last, { dtypes, ids: [] })
  if (last.dtypes === dtypes) return last.ids
  try {
    const { data: ids = [] } = await askAboutFriends('get_multi_d1_types', { dtypes }, record({ data: listOf(id) }))
    Object.assign(last, { dtypes, ids })
    return ids
  } catch {
    return []
  }
}

/** The host knows the friends, and sorts them. */
async function idsInOrder({ dtypes, rank }: Filter) {
  const ids = await idsOfKinds(dtypes)
  // For the host, none given means everybody.
  if (!KeltoNative.sortFriends || (dtypes && ids.length === 0)) return ids
  return (await inTime(askHost(KeltoNative.sortFriends, ids.map(String), rank))) ?? []
}

/**
 * Makes the fetcher of one list of friends. The first page fixes the order of those after it: nobody comes twice, or is
 * missed, when the order changes meanwhile.
 */
export function friendSearch() {
  let order: { key: string; ids: Promise<(number | string)[]> } | undefined

  return async (page: number, filter: Filter) => {
    const key = `${filter.dtypes} ${filter.rank}`
    if (page === 0 || order?.key !== key) order = { key, ids: idsInOrder(filter) }
    const ids = await order.ids
    const start = page * pageSize
    const end = start + pageSize
    const friends = ids.slice(start, end).join(',')
    const { contacts = [] } = await askAboutFriends(
      'friends',
      { friends },
      record({ contacts: listOf(contactCardData) }),
    )
    const blocks = filter.dtypes ? [companyEntry] : [companyEntry, frontFriends]
    const list: FriendEntry[] = page === 0 ? [...blocks, ...contacts] : contacts
    return [{ list, remain: end < ids.length }, page + 1] as const
  }
}

/** For callers who name it: a single list of friends. */
export const searchFriends = friendSearch()
