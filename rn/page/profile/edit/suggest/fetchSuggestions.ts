import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, number, text } from '@/core/record/values'
import { get } from '@/core/request/formPost'
import { parse_json_info2 } from '@/core/request/readReply'

const suggestion = record({ text, avatar: text, id, cid: id, sid: id }, 'text')

/** A name that the server knows. */
export interface Suggestion extends Shaped<typeof suggestion> {
  /** The name, where editors look for it. */
  data?: string
  thumbnail?: string
}

const reply = record({ suggestions: listOf(suggestion), total: number })

/** These pages also run before there is a login: the address is signed already. */
export async function fetchSuggestions(address: string) {
  const { suggestions = [], total = 0 } = await get(address).then(parse_json_info2).then(readAs(reply))
  const list = suggestions.map(entry => ({ ...entry, data: entry.text, thumbnail: entry.avatar ?? '' }))
  return { list, total }
}
