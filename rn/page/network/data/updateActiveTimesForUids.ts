import { chunk, pickBy } from 'es-toolkit'
import { kel_get } from '@/core/request/kel_get'

interface People {
  uidsArr?: readonly (number | string)[] | null
  /** Only who was here within so many seconds. */
  time_limit?: number
}

/** In words, when people were here last: a record by their ids for each 50 of them. */
export const updateActiveTimesForUids = ({ uidsArr = [], time_limit = 0 }: People) =>
  Promise.all(
    chunk(uidsArr ?? [], 50).map(async ids => {
      const reply = await kel_get<{ data?: object }>('member/get_login_tips', { uids: ids.join(','), time_limit })
      return pickBy({ ...(reply.data ?? reply) }, tip => typeof tip === 'string') as Record<string, string>
    }),
  )
