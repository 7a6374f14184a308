import useSWR from 'swr'
import { AppConfig } from '@/core/config/AppConfig'
import { useRoute } from '@/core/page/useRoute'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { filledText, flag, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const route = record({ u2: text, from: text, need_attach_before_add_friend: number })

const directMessageFacts = record({
  /** How many messages the member may still send, and how many this one counts for. */
  remainTicket: number,
  consumeTicket: number,
  encodeKtid: text,
  co_id: id,
  license_id: id,
  isRecruitMem: flag,
})

/** What a direct message to the person takes. */
export interface DirectMessageFacts extends Shaped<typeof directMessageFacts> {}

const notedPerson = record({ name: text, avatar: text, company: text, position: text })

export interface NotedPerson extends Shaped<typeof notedPerson> {}

const noteData = record({
  mycard: record({ mem_st: number }),
  uinfo: notedPerson,
  login_time_txt: text,
  /** How people know one another, for a note that begins with it. */
  tags: listOf(filledText),
  dcChatPreInfo: directMessageFacts,
})

export interface NoteData extends Shaped<typeof noteData> {}

/** What the note page knows of the person and of the member: nothing when it could not be asked for. */
export function useData() {
  const { u2 = '', from = '', need_attach_before_add_friend = 0 } = useRoute(route)

  const { data: reply, mutate } = useSWR(`/user_conf/add_friend_tag_list?u2=${u2}`, () => {
    const query = { u2, from, need_attach_before_add_friend, jsononly: '1' }
    return kel_get('user_conf/add_friend_tag_list', query, AppConfig.node)
      .then(readAs(record({ data: noteData })))
      .catch((): { data?: NoteData } => ({}))
  })
  return { data: reply?.data, isLoading: !reply, mutate }
}
