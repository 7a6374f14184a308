import { readAs, record } from '@/core/record/record'
import { flag, listOf, text } from '@/core/record/values'
import { sendMessage } from '@/page/network/chat/directMessages'
import { serverPaths } from '@/page/recruit/serverPaths'
import { type TalentItem, talentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

type Id = number | string | undefined

/** The talents of a day are known by their `id` alone. */
const slideTalent = (value: unknown) => talentItem({ uid: Object(value).id, ...Object(value) })
const slides = record({ data: record({ list: listOf(slideTalent), msg: text }) })

/** Those who are recommended for a day, or without one the selection of the network tab. */
export async function getRecommendTalents(params: { u: Id; date?: string }) {
  const { data } = readAs(slides)(await workbenchGet(serverPaths.slideTalents, { client: 'pc', ...params }))
  return { list: data?.list ?? [], msg: data?.msg }
}

/** Whether the recruiter has paid for hiring. */
export const getIsMember = async () =>
  Boolean(readAs(record({ is_member: flag }))(await workbenchGet(serverPaths.isMember)).is_member)

const templates = record({ templates: listOf(record({ content: text, is_selected: flag })) })

/** The words that the recruiter mostly begins with. */
export async function getDirectChatTemplate(u: Id) {
  const known = readAs(templates)(await workbenchGet(serverPaths.greetTemplates, { u })).templates
  return known?.find(({ is_selected }) => is_selected)?.content
}

interface Greeting {
  ejid?: string
  fr: string
  u2: Id
  greet_text: string
}

export const sendDirectChat = (greeting: Greeting) =>
  sendMessage('GET', 'sdk/jobs/recruiter/send', {
    ...greeting,
    data_version: '4.1',
    is_show_greet_next: false,
    client: 'app',
  })

export const markTalent = (u: Id, { uid }: TalentItem, mark_type: 'like' | 'dislike') =>
  workbenchGet(serverPaths.markTalent, { uid: u, talent_uid: uid, mark_type }, { outlivesPage: true })
