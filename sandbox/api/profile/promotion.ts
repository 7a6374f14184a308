/*
 * Covers what makes a member more visible: the broadcast text, the questions about paid exposure,
 * and the people whom exposure has brought. The text is kept per member in `broadcastTexts`, while
 * the exposure questions have fixed answers or depend on the member's id.
 */
import { Hono } from 'hono'
import { broadcastTexts } from '../../world/broadcastTexts'
import { mineCounts } from '../../world/mineCounts'
import { samplePeople } from '../../world/people'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { pageOf } from '../pageOf'
import { ApiError, ok } from '../reply'

export const broadcastText = new Hono<ApiEnv>().basePath('/web/user/v5')

broadcastText.get('/broadcast_text', c => {
  const { world, member } = c.var
  return ok(c, { tip: broadcastTexts(world).get(member.id) ?? '', card: contactCard(member, world, member.id) })
})
broadcastText.post('/update_broadcast_text', c => {
  const { world, member, params } = c.var
  const { tip = '' } = params
  // Checked before the text is stored, so a refused one leaves the earlier text in place.
  if (tip.includes('违规')) throw new ApiError(30031, '小广播包含违规内容，请修改')
  broadcastTexts(world).set(member.id, tip)
  return ok(c)
})

/** Who pays to be seen by more people: the recruiter does. */
export const exposurePeriod = new Hono<ApiEnv>().basePath('/open/member/exposure')
exposurePeriod.get('/check_is_in_exposure', c => ok(c, { in_exposure: c.var.member.id === 1003 }))

export const exposureButton = new Hono<ApiEnv>().basePath('/web/sdk/profile/get_exposure_btn_show')
exposureButton.get('/', c => ok(c, { data: { ret: 1 } }))

export const exposureDialog = new Hono<ApiEnv>().basePath('/web/n/pn/api/redis/get-profile-exposure-dialog-show')
exposureDialog.get('/', c => ok(c, { ret: 0 }))

export const boost = new Hono<ApiEnv>().basePath('/web/sdk/profile/boost')
// The pattern admits two list names, and both get the same answer.
boost.get('/:list{get_growth_list|get_welcome_list}', c => {
  const { world, member } = c.var
  // Colleagues know each other anyhow.
  const isSeen = Boolean(mineCounts(world).get(member.id)?.exposure)
  // Without any exposure counted, `isSeen` is false and the list is empty. `more` below is true as
  // long as people remain after this page.
  const others = samplePeople.filter(({ id, company }) => isSeen && id !== member.id && company !== member.company)
  const { items, remain } = pageOf(c, others)
  return ok(c, { data: { contacts: items.map(person => contactCard(person, world, member.id)), more: remain > 0 } })
})
