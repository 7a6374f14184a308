import { Hono } from 'hono'
import { people } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { personCard } from '../network/personCard'
import { bannerUrl } from '../pictures/urls'
import { ok } from '../reply'
import { findPeople } from './people'

/** People of a search for the lists over a store: some are beyond reach, and at their end stands a row that says so. */
export const contactResults = new Hono<ApiEnv>().basePath('/web/sdk/search/contact_v2')

contactResults.get('/', async c => {
  const { world, member, params } = c.var
  const { data, ...reply } = await findPeople(c)
  const found = data.contacts.map(person =>
    'show_high_talent_block' in person
      ? { ...person, show_high_talent_block: 0, high_talent_block: 1 + (Number(person.id) % 2) }
      : person,
  )
  const isEnd = found.length > 0 && !reply.remain
  const recommended = [...people(world).values()].filter(
    ({ company, id }) => company === member.company && id !== member.id,
  )
  const end = [
    { id: 'end', type: 'recomment_contact_header', has_contact: 1, text: '你可能认识的人' },
    ...recommended.slice(0, 2).map(person => personCard(c, person)),
  ]
  // Who hires without a membership is shown what one brings.
  const isInvited = data.is_potential_recruiter && data.mycard.mem_st !== 1 && !Number(params.page)
  return ok(c, {
    ...reply,
    data: {
      ...data,
      contacts: isEnd ? [...found, ...end] : found,
      ...(isInvited && { init_modal: { img: invitation, height: 180, target: memberCentre } }),
    },
  })
})

const invitation = bannerUrl('desk', '人脉不止三度', '会员每月可以解锁更多的人', [726, 400])
const memberCentre = 'https://web.kelto.example/uh_memlist?tpl=show&fr=search_contact'
