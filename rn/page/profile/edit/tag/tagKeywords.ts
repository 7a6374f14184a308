import type { AuthInfo } from '@/core/page/AuthInfo'
import { readAs, record } from '@/core/record/record'
import { listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { serverPaths } from '@/page/person/data/serverPaths'

interface Search extends AuthInfo {
  /** The category of the position. */
  level3?: string
  word: string
}

const reply = record({ data: listOf(text) }, 'data')

/** Names of skills that a word brings up. */
export async function searchPositionKeywords(search: Search) {
  const { data } = readAs(reply)(await kel_get(serverPaths.tagKeywords, search))
  if (!data) throw new Error('No names came')
  return data
}

/** Names travel joined by commas. */
export const cleanTagName = (typed: string) => typed.replaceAll(',', '').trim()
