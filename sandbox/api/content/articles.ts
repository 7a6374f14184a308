/*
 * Serves the page of an article and what members do there: like, recommend and label. An article
 * is a post plus a text kept under the same id, and `findArticle` brings the two together. Likes
 * are kept on the post, while choices and labels are kept on the text. Each act changes these in
 * place, and the page counts them afresh at every request.
 */
import { Hono } from 'hono'
import { articlePaths } from '@/page/content/article/articlePaths'
import { type ArticleText, articleTexts } from '../../world/articleTexts'
import type { World } from '../../world/createWorld'
import { type Person, people } from '../../world/people'
import { cued } from '../../world/posts/cued'
import { countLikes, like, unlike } from '../../world/posts/likes'
import { collectionOf } from '../../world/posts/ownLists'
import type { Post } from '../../world/posts/Post'
import { everyPost } from '../../world/posts/posts'
import type { ApiEnv } from '../ApiEnv'
import { contactCard } from '../contactCard'
import { ApiError, ok } from '../reply'
import { commentRecord, firstLevel } from './commentRecord'
import { findPost } from './findPost'

/** An article on its own page: what its post has, and what lies beside. */
export const articlePages = new Hono<ApiEnv>().basePath('/web/sdk')

function findArticle(world: World, id?: string) {
  const post = everyPost(world).find(post => String(post.id) === id)
  const text = post && articleTexts(world).get(post.id)
  // Both halves are needed, so a post without an article text gives the same error as an unknown
  // id.
  if (!post || !text) throw new ApiError(30023, '文章不存在')
  return { post, text }
}

/**
 * Takes out the set of members who used the label and sends only whether this one did.
 */
const labelFor = ({ id }: Person, { by, ...label }: ArticleText['labels'][number]) => ({ ...label, me: by.has(id) })

/** What somebody wrote about an article, as its page lists it. */
export function opinionRecord(world: World, member: Person, post: Post, quote_text?: string) {
  const author = people(world).get(post.author) as Person
  return { id: post.id, quote_text, main: { u: contactCard(author, world, member.id), text: post.text } }
}

function opinionsOf(world: World, member: Person, { opinions, choices }: ArticleText) {
  // Opinions are posts of their own. One whose post is gone drops out, and the total counts only
  // those left.
  const feeds = opinions.flatMap(({ post: id, quote }) => {
    const post = everyPost(world).find(post => post.id === id)
    return post ? [{ fid: id, feed: opinionRecord(world, member, post, quote) }] : []
  })
  const chosen = [...choices.values()]
  // Each member has one choice: 1 recommends, 0 advises against. Any other value, such as 2, is
  // counted on neither side.
  const count = (choice: number) => chosen.filter(other => other === choice).length
  return { total: feeds.length, feeds, likes: 0, spreads: 0, rec: count(1), unrec: count(0) }
}

articlePages.get('/content/article/detail', c => {
  const { world, member, params } = c.var
  const { post, text } = findArticle(world, params.fid)
  // For an unsigned article the author's card is left out, though the follow marks are still
  // worked out from the author.
  const { ftype, isUnsigned, source, sign_text, recommender, views } = text
  const author = people(world).get(post.author) as Person
  const follows = cued(world, member.id).has(author.id) ? 1 : 0
  // Articles without a recommender pass undefined through both steps, so `rec_uinfo` is undefined
  // too.
  const recommends = recommender && (people(world).get(recommender.id) as Person)
  const recommenderCard = recommends && contactCard(recommends, world, member.id)
  // At most three comments of the first level that somebody has liked, in the order `firstLevel`
  // gives them and not by number of likes. The count beside them covers all comments.
  const top = firstLevel(post)
    .filter(({ likers }) => likers?.size)
    .slice(0, 3)
  return ok(c, {
    feed: {
      id: post.id,
      efid: `e${post.id}`,
      ftype,
      main: {
        title: post.title,
        u: isUnsigned ? undefined : contactCard(author, world, member.id),
        content: text.content,
        source_name: source?.source_name,
        source_debug: source?.source_debug,
        source_share: source?.source_share,
      },
      hash: source?.hash,
      likes: { n: countLikes(post), me: post.likers.has(member.id) ? 1 : 0 },
      feeds: opinionsOf(world, member, text),
      spreads: { n: post.crowd.shares },
      views,
      dviews: 0,
      follow_status: follows,
      cue_status: follows,
      recommend_result: text.choices.get(member.id) ?? 2,
      rec_uinfo: recommenderCard && {
        ...recommenderCard,
        src: recommenderCard.avatar,
        memst: recommenderCard.mem_st,
        rec_user_level: recommender.rec_user_level,
      },
      sign_text,
      labels: text.labels.map(label => labelFor(member, label)),
      del: post.author === member.id ? 1 : 0,
      can_collect: 1,
    },
    comments: { n: post.comments.length, lst: top.map(comment => commentRecord(comment, post, world, member.id)) },
    collected: collectionOf(world, member.id).has(post.id),
  })
})

articlePages.get('/article/extra_info', c => {
  const { world, member } = c.var
  return ok(c, { mycard: contactCard(member, world, member.id) })
})

/** What members do on the page of an article. */
export const articleActs = new Hono<ApiEnv>().basePath('/open')

articleActs.get('/feed/v6/headline/like_article', c => {
  const { world, member, params } = c.var
  const post = findPost(world, params.fid)
  // Only '1' likes; any other value, or none, takes the like back.
  if (params.like === '1') like(post, member.id, 0)
  else unlike(post, member.id)
  return ok(c)
})

articleActs.get(`/${articlePaths.recommend}`, c => {
  const { world, member, params } = c.var
  // A later choice replaces the earlier one, so a member is never counted twice.
  findArticle(world, params.fid).text.choices.set(member.id, Number(params.recommend))
  return ok(c)
})

articleActs.get(`/${articlePaths.addLabel}`, c => {
  const { world, member, params } = c.var
  // Members can only add to labels that the article already has; an unknown one is refused.
  const label = findArticle(world, params.fid).text.labels.find(({ label }) => label === params.label)
  if (!label) throw new ApiError(404, '该标签不存在')
  // Has to come before the member is added, or the number would never grow. A label at 4 goes to 5
  // at the first press and stays there at the second.
  if (!label.by.has(member.id)) label.num += 1
  label.by.add(member.id)
  return ok(c, { label: labelFor(member, label) })
})
