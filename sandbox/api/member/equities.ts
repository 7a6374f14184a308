/*
 * Pictures what each kind of membership is good for, and lists and gives out trial gifts.
 * claimedGifts keeps a set of gift indexes for each member: drawing a gift adds to it, and the
 * list reads it to mark what is drawn.
 */
import { Hono } from 'hono'
import { memberships } from '../../world/memberships'
import { claimedGifts, tryGifts } from '../../world/tryGifts'
import type { ApiEnv } from '../ApiEnv'
import { bannerUrl, signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** What each kind of membership is good for, as a picture. */
export const equityPictures = new Hono<ApiEnv>().basePath('/web/n/member/api/member-config/equity-img-list')

const kinds = { 2: '商务会员权益', 3: 'VIP会员权益', 5: '招聘会员权益', 8: '销售会员权益' }

equityPictures.get('/', c =>
  ok(c, {
    data: Object.entries(kinds).map(([kind, title]) => ({
      mem_id: Number(kind),
      equity_img: bannerUrl('desk', title, '人脉、沟通、曝光，一次拥有', [702, 360]),
    })),
  }),
)

export const giftsOnTrial = new Hono<ApiEnv>()

giftsOnTrial.get('/open/member/uh/get_try_gift_list', c => {
  const { world, member } = c.var
  const claimed = claimedGifts(world).get(member.id)
  // Only mem_st 1 counts as a member here, and such a member gets the title with an empty list.
  const isMember = memberships(world).get(member.id)?.mem_st === 1
  const list = (isMember ? [] : tryGifts).map(({ sign, ...gift }) => ({
    ...gift,
    icon: signUrl(sign),
    is_drawn: Number(claimed?.has(gift.index) ?? false),
  }))
  return ok(c, { title: '体验会员礼包', list })
})

giftsOnTrial.post('/web/bizmember/pay/api/draw_try_gift', c => {
  const { world, member, params } = c.var
  const index = Number(params.index)
  // The first draw makes a new Set, which is why it has to be stored below; later draws add to the
  // one already there.
  const claimed = claimedGifts(world).get(member.id) ?? new Set<number>()
  // An index above 2 is answered as already gone, with the same error as a second draw of the same
  // gift.
  if (index > 2 || claimed.has(index)) throw new ApiError(30080, '礼包已被领完')
  claimedGifts(world).set(member.id, claimed.add(index))
  return ok(c)
})
