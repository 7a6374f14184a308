/*
 * Serves the tags to choose from and keeps what a member writes about himself for possible
 * friends. What save stores per member is what info later returns, together with his avatar.
 */
import { Hono } from 'hono'
import type { InterestTag } from '@/page/person/soulmateApi'
import { ownUser } from '../../world/ownUser'
import { interestTagKinds, soulmates } from '../../world/soulmates'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'

/** What members tell those who may become friends. */
export const soulmate = new Hono<ApiEnv>().basePath('/web/sdk/profile/soulmate')

soulmate.get('/tags', c => {
  const kinds = (c.var.params.tag_types ?? '').split(',')
  const data = Object.fromEntries(Object.entries(interestTagKinds).filter(([kind]) => kinds.includes(kind)))
  return ok(c, { data })
})

soulmate.get('/info', c => {
  const { world, member } = c.var
  const { avatar } = ownUser(world, member.id)
  // Before the first save there is nothing to spread, and the answer holds the avatar alone.
  return ok(c, { data: { avatar, ...soulmates(world).get(member.id) } })
})

soulmate.post('/save', c => {
  const { world, member, params } = c.var
  const { description = '', tag_ids = '', is_rec } = params
  if (description.includes('违规')) throw new ApiError(30031, '描述不符合填写规范，请修改')
  const all: InterestTag[] = Object.values(interestTagKinds).flat()
  // Ids become whole tags in the order in which they were sent. Unknown ids fall away, and so does
  // the empty string that splitting an empty list leaves.
  const interest_tags = tag_ids.split(',').flatMap(id => all.find(tag => String(tag.id) === id) ?? [])
  // The entry is replaced as a whole, so a field that is not sent does not keep its old value.
  soulmates(world).set(member.id, { description, interest_tags, is_rec: Number(is_rec) })
  return ok(c, { msg: '保存成功' })
})

soulmate.get('/check_avatar', c => ok(c))

/** Words that the network changes without a new version of the app. */
export const pageWords = new Hono<ApiEnv>().basePath('/web/sdk/profile/get_lumet_flags')
pageWords.get('/', c => ok(c, { res: { soulmate_guide_description: '不用写简历，写写下班以后的你。' } }))
