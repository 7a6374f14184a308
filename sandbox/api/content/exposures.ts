/*
 * Answers what the circle pages ask about posts that carry special tags, and holds two pages of
 * the web host that change what those answers say. The routes share the record that exposureOf
 * finds for a member and the posts that gossips(world) returns. Certifying sets isCertified on
 * that record, which the education and offer routes read. Choosing a company tags a post of the
 * member, which the lists of exposed posts then find. The card lists filter the posts first and
 * leave paging and shaping to answerCards.
 */
import { type Context, Hono } from 'hono'
import { circlePaths } from '@/page/content/circle/api/circlePaths'
import { specialTags } from '@/page/record/gossip/specialTags'
import { exposureOf, isStudent } from '../../world/exposures'
import { type AnonymousPost, gossips } from '../../world/gossip/gossips'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { gossipRecord } from './gossipRecord'

/** Interns who want to be seen by big companies. */
export const exposures = new Hono<ApiEnv>().basePath('/open')

exposures.get(`/${circlePaths.exposureEducation}`, c => {
  const exposure = exposureOf(c.var.world, c.var.member)
  // The count rises before it is compared, and for certified members alone. Counted from 0, the
  // first three requests answer should_popup 1; the fourth makes it 4 and answers 0.
  if (exposure.isCertified) exposure.toldCount += 1
  const { isCertified, toldCount } = exposure
  return ok(c, { data: { should_popup: Number(Boolean(isCertified) && toldCount <= 3), popup_count: toldCount } })
})

exposures.get(`/${circlePaths.exposureOffer}`, c => {
  const { world, member } = c.var
  const { isCertified = false } = exposureOf(world, member)
  return ok(c, {
    should_popup: 1,
    popup_info: { sub_title: '选择想去的公司，师兄师姐会在同事圈里看到你的帖子和简历。' },
    has_school: isStudent(world, member),
    is_edu_certified: isCertified,
  })
})

exposures.post(`/${circlePaths.exposureConfirmed}`, c => ok(c))
exposures.post(`/${circlePaths.combinedBehavior}`, c => ok(c))

/**
 * A post without special_post_info or tags gives undefined, which a filter treats as no match.
 */
const hasTag =
  (tag: string) =>
  ({ state }: AnonymousPost) =>
    state.special_post_info?.tags?.includes(tag)

/** In these lists a post opens itself: it leads nowhere else. */
function answerCards(c: Context<ApiEnv>, posts: AnonymousPost[]) {
  const { world, member } = c.var
  const { items, remain } = pageOf(c, posts)
  const cards = items.map(post => {
    const gossip = gossipRecord(post, world, member)
    // Tags other than the exposed one are dropped from the cards, so a post found by its recruit
    // tag is sent without that tag.
    const tags = gossip.special_post_info?.tags?.filter(tag => tag === specialTags.exposed)
    return { ...gossip, special_post_info: { ...gossip.special_post_info, tags } }
  })
  return ok(c, { data: { cards, has_more: remain > 0 } })
}

exposures.get(`/${circlePaths.exposedPosts}`, c => {
  const { world, params } = c.var
  // A missing target_circle_cid becomes NaN, which is falsy like 0, and then posts of every
  // company pass.
  const company = Number(params.target_circle_cid)
  const newest = Number(params.sort_mode) === 1
  const posts = gossips(world).filter(
    post =>
      hasTag(specialTags.exposed)(post) && (!company || post.state.special_post_info?.target_circle_cid === company),
  )
  // Sorting in place is harmless to the world here, because filter has already made a new array.
  return answerCards(
    c,
    posts.sort((one, other) => (newest ? other.at - one.at : other.crowd.comments - one.crowd.comments)),
  )
})

exposures.get(`/${circlePaths.ownExposedPosts}`, c =>
  answerCards(
    c,
    gossips(c.var.world).filter(post => post.author === c.var.member.id && hasTag(specialTags.exposed)(post)),
  ),
)

exposures.get(`/${circlePaths.recruitingPosts}`, c =>
  answerCards(c, gossips(c.var.world).filter(hasTag(specialTags.recruit))),
)

/** What interns do on the pages of the web host. */
export const exposurePages = new Hono<ApiEnv>().basePath('/web')

exposurePages.get('/profile/auth/certify', c => {
  exposureOf(c.var.world, c.var.member).isCertified = true
  return ok(c)
})

exposurePages.get('/n/content/mobile/big-company-select/choose', c => {
  const { world, member } = c.var
  // Takes the first matching post alone. Without one nothing changes, and the reply is still a
  // success.
  const own = gossips(world).find(({ author, circle }) => author === member.id && circle?.combined === 'intern')
  if (own) {
    const { special_post_info: special } = own.state
    // The tags are replaced, not added to, while the other fields of special_post_info are kept by
    // the spread.
    own.state.special_post_info = {
      ...special,
      tags: [specialTags.exposed],
      target_circle_cid: 302,
      target_circle_name: '盐粒音画',
    }
  }
  return ok(c)
})
