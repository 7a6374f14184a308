/*
 * Builds the record of a post as one member sees it. feedItem joins the config, the counts, the
 * talk and the style1 block; listItem takes that result and adapts it for lists, where a card may
 * replace style1 or a long text is cut. The likes, friendships, memberships and themes are read
 * from the world on each call, so a record shows the state at that moment. The entries of
 * postExtras are spread last in their groups and win over the computed fields.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import type { FeedCommon, FeedItem } from '@/page/record/feed/FeedItem'
import type { Liker, PostBlock, PostHeader } from '@/page/record/feed/PostBlock'
import { articleTexts } from '../../world/articleTexts'
import type { World } from '../../world/createWorld'
import { customTitles } from '../../world/customTitles'
import { friends } from '../../world/friends'
import { memberships } from '../../world/memberships'
import { avatarOf } from '../../world/ownUser'
import { type Person, people } from '../../world/people'
import { countLikes, likeKinds, likesByKind } from '../../world/posts/likes'
import { collectionOf } from '../../world/posts/ownLists'
import type { Post } from '../../world/posts/Post'
import { polls } from '../../world/posts/polls'
import { postExtras } from '../../world/posts/postExtras'
import { themes } from '../../world/posts/themes'
import { videos } from '../../world/posts/videos'
import { shownName } from '../../world/shownName'
import { workOf } from '../../world/workplace'
import { avatarUrl, likeIconUrl, pictureUrl, signUrl } from '../pictures/urls'
import { timeAgo } from '../timeAgo'
import { wornMedal } from '../wornMedal'
import { commentRecord } from './commentRecord'
import { unwillOffer } from './unwillOffer'
import { voteBlock } from './voteBlock'

/** A post as the app gets it, seen by the given member. */
export function feedItem(post: Post, world: World, member: Person): FeedItem & { style1: PostBlock } {
  const { id, title, text, pictures } = post
  // The cast relies on each post having an author among the people: with an unknown one, the next
  // line would throw.
  const author = people(world).get(post.author) as Person
  const isOwn = author.id === member.id
  const poll = polls(world).get(id)
  const extra = postExtras[id]

  return {
    id,
    config: {
      target: articleTexts(world).has(id)
        ? screenRoute('HeadLineDetail', { fid: id, efid: `e${id}` })
        : `vornkelto://rct?component=FeedDetailPage&id=${id}&use_cache=1`,
      can_delete: isOwn ? 1 : 0,
      my_feed: isOwn ? 1 : 0,
      can_collect: 1,
      is_collected: collectionOf(world, member.id).has(id) ? 1 : 0,
      can_share: 1,
      show_action_bar: 1,
      show_comment: 1,
      show_quick_comment: post.quick ? 1 : 0,
      ...extra?.config,
    },
    common: {
      ...bar(post, member),
      ...talk(post, world, member),
      unwill_v2: isOwn ? undefined : unwillOffer(shownName(world, member.id, author)),
      ...extra?.common,
    },
    style1: {
      header: { ...headerOf(author, world, member), time_subtitle: timeAgo(post.at), ...extra?.header },
      title,
      text,
      copy_text: text,
      imgs: pictures.map(({ w, h, url: own }, index) => {
        // A picture's own address wins. The others are numbered from 1, so the first picture of
        // post 51107 is asked for as pictureUrl(51107, 1).
        const url = own ?? pictureUrl(id, index + 1)
        return { turl: url, url, w, h }
      }),
      video: videos[id],
      vote: poll && voteBlock(poll, member.id),
      tag: extra?.theme ? themeTag(extra.theme, world, member) : undefined,
      ...extra?.post,
    },
  }
}

/** A post as it stands in a list, where some are drawn by cards of their own. */
export function listItem(post: Post, world: World, member: Person): FeedItem {
  const { style1, ...item } = feedItem(post, world, member)
  // A card gets the full style1, with its text uncut, and returns the blocks that take its place.
  // Its config and common are merged over those of the item rather than replacing them, so the
  // other fields survive.
  const { config, common, ...blocks } = post.card?.(style1) ?? { style1: withShortText(style1) }
  return { ...item, ...blocks, config: { ...item.config, ...config }, common: { ...item.common, ...common } }
}

/**
 * Counted in UTF-16 units, as string length is.
 */
const longest = 240

/** Lists show a few lines alone. A text with links stays whole: they could be cut in two. */
function withShortText(post: PostBlock): PostBlock {
  const { text = '' } = post
  // A text of exactly 240 stays as it is. One of 241 is sent as its first 240, with the whole in
  // ori_text.
  if (text.length <= longest || text.includes('<dref')) return post
  return { ...post, text: text.slice(0, longest), ori_text: text }
}

function bar(post: Post, { id }: Person): FeedCommon {
  const { likers, comments, crowd } = post
  // The attitude is sent twice, inside action_bar and beside it, from the same object, so the two
  // agree.
  const counts = likesByKind(post)
  const attitude = {
    selected_like_type: likers.get(id) ?? 0,
    like_results: likeKinds.map(({ type, name }) => ({ type, name, icon: likeIconUrl(type), count: counts[type] })),
  }
  return {
    action_bar: {
      liked: likers.has(id) ? 1 : 0,
      like_cnt: countLikes(post),
      comment_cnt: comments.length,
      share_cnt: crowd.shares,
      enable_multi_like: 1,
      ...attitude,
    },
    attitude,
  }
}

/** The talk among friends under a card. */
function talk(post: Post, world: World, { id }: Person): FeedCommon {
  const { quick, comments, card } = post
  // Posts without a card send neither comments nor a quick comment from here.
  if (!card) return {}
  // Replies have under set and are skipped, yet n counts them: 2 comments with 3 replies give a
  // list of 2 and n 5.
  const first = comments.filter(({ under }) => under === undefined).slice(0, 2)
  return {
    comments: { lst: first.map(comment => commentRecord(comment, post, world, id)), n: comments.length },
    quick_comment: quick && { avatar: avatarUrl(id), option: quick },
  }
}

function headerOf(author: Person, world: World, member: Person): PostHeader {
  const { id, company, school } = author
  const name = shownName(world, member.id, author)
  // The two vip fields are split off, and what remains goes out as mem_info. Without a membership
  // that is an empty object, and vip_info is left out.
  const { vip_level, vip_status, ...mem_info } = memberships(world).get(id) ?? {}
  const isFriend = friends(world).get(member.id)?.has(id)
  // The order is the priority, since the first relation that holds is shown: a colleague who is
  // also a friend is called 同事. The check on company keeps two people without one from counting as
  // colleagues.
  const relations = [
    [company && company === member.company, '同事'],
    [isFriend, '好友'],
    [school === member.school, '校友'],
  ] as const
  // The member's own header has neither a relation nor a button, and a friend's has no button, as
  // there is nobody to add.
  return {
    title: name,
    nickname: name,
    desc: workOf(world, author),
    custom_title: customTitles(world).get(id),
    target: `vornkelto://rct?component=ContactDetail&uid=${id}&dstu=${id}`,
    icon: avatarOf(world, id),
    avatar_card: { avatar: { icon_url: avatarOf(world, id), author_uid: id } },
    mem_info,
    vip_info: vip_level ? { vip_level, vip_status, ktid: String(id) } : undefined,
    medal_info: wornMedal(world, id),
    scope: 'public',
    relation: id === member.id ? undefined : relations.find(([holds]) => holds)?.[1],
    button: isFriend || id === member.id ? undefined : { type: 'add_friend', feed_uid: id, from: 'feed' },
  }
}

function themeTag(id: number, world: World, member: Person) {
  // An unknown theme gives undefined, and the post then goes out without a tag.
  const theme = themes(world).get(id)
  return (
    theme && {
      id,
      text: theme.text,
      slogan: theme.slogan,
      icon: signUrl('topic'),
      target: `vornkelto://rct?component=WorkplaceHelpPage&mid=${id}`,
      is_follow: theme.followers.has(member.id) ? 1 : 0,
      force_hide_focus: 0,
    }
  )
}

/** Who liked a post, the last first. */
export const likerList = ({ likers }: Post, world: World, { id: viewer }: Person): Liker[] =>
  [...likers.keys()].reverse().map(id => {
    // A liker missing from the people still gets a line, starting from an empty name, so the list
    // keeps its length.
    const { name = '' } = people(world).get(id) ?? {}
    return { id, name: shownName(world, viewer, { id, name }), avatar: avatarUrl(id) }
  })
