import { readAs, record } from '@/core/record/record'
import { asItCame, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { changeRecord } from '@/core/store/sharedRecord'
import type { ContactCardData } from '@/page/record/person/ContactCardData'
import { searchPaths } from '@/page/search/request/searchPaths'

const { host, path } = searchPaths.chatStatus
const statuses = record({ data: asItCame<Record<string, unknown>>() })

/** Marks those with whom the member has chatted. They are shown already, and stay as they are when that fails. */
export async function fillDirectChatStatus({ contacts }: { contacts?: readonly ContactCardData[] }) {
  if (!Array.isArray(contacts) || contacts.length === 0) return
  const to_uids = contacts.map(({ id }) => id).join(',')
  const { data } = await kel_get(path, { to_uids }, host).then(readAs(statuses))
  for (const person of contacts as readonly ContactCardData[]) {
    changeRecord(person, () => (person.is_chat_before = number(Object(data)[String(person.id)]) ?? 0))
  }
  return contacts
}
