import { AppConfig } from '@/core/config/AppConfig'
import { readAs, record } from '@/core/record/record'
import { flag, listOf } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { contactCardData } from '@/page/record/person/ContactCardData'

const reply = record({ contacts: listOf(contactCardData), remain: flag })

/** A page of the elite network, and the number of the next one. */
export async function fetchRecommendList(page = 0) {
  const answer = await kel_get('/n/platform/api/network/elite', { page }, AppConfig.node).then(readAs(reply))
  return [{ list: answer.contacts, remain: answer.remain }, page + 1] as const
}
