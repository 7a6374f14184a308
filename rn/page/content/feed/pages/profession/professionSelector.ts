import { readAs, record } from '@/core/record/record'
import { id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

// The hot list has categories of its own, which are chosen like professions.

const hotList = 'hotlist_profession_type'
const entries = listOf(record({ id, title: text }))
const reply = record({ list: entries, data: entries })

/** What there is to choose from. */
export async function getAllProfessionsApi(type: string) {
  if (type === hotList) {
    const { list = [] } = await kel_get('feed/v6/hot_list_entry/category_list').then(readAs(reply))
    return list
  }
  const { data = [] } = await kel_get('feed/v6/same_profession/profession_list').then(readAs(reply))
  return data
}

/** Keeps the member's choice. */
export const updateCurProfessionApi = (type: string, chosen: number | string) =>
  type === hotList
    ? kel_get('feed/v6/hot_list_entry/update_user_category', { category_id: chosen })
    : kel_get('feed/v6/same_profession/update_profession', { profession_id: chosen })
