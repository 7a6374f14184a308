import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import type { Liker, PostBlock } from '@/page/content/feed/model/PostBlock'
import { companies } from '../../world/companies'
import type { World } from '../../world/createWorld'
import { memberships } from '../../world/memberships'
import { type Person, people } from '../../world/people'
import { countLikes, likeKinds, likesByKind } from '../../world/posts/likes'
import { collectionOf } from '../../world/posts/ownLists'
import type { Post } from '../../world/posts/Post'
import { polls } from '../../world/posts/polls'
import { videos } from '../../world/posts/videos'
import { avatarUrl, likeIconUrl, pictureUrl } from '../pictures/urls'
import { timeAgo } from '../timeAgo'
import { unwillOffer } from './unwillOffer'
import { voteBlock } from './voteBlock'

/** A post as the app gets it, seen by the given member. */
export function feedItem(post: Post, world: World, member: Person): FeedItem & { style1: PostBlock } {
  const { id, title, text, pictures, likers, comments, crowd } = post
  const author = people(world).get(post.author) as Person
  const isOwn = author.id === member.id
  const poll = polls(world).get(id)
  const counts = likesByKind(post)
  const attitude = {
    selected_like_type: likers.get(member.id) ?? 0,
    like_results: likeKinds.map(({ type, name }) => ({ type, name, icon: likeIconUrl(type), count: counts[type] })),
  }

  return {
    id,
    config: {
      target: `vornkelto://rct?component=FeedDetailPage&id=${id}&use_cache=1`,
      can_delete: isOwn ? 1 : 0,
      can_collect: 1,
      is_collected: collectionOf(world, member.id).has(id) ? 1 : 0,
      can_share: 1,
      show_action_bar: 1,
      show_comment: 1,
    },
    common: {
      action_bar: {
        liked: likers.has(member.id) ? 1 : 0,
        like_cnt: countLikes(post),
        comment_cnt: comments.length + crowd.comments,
        share_cnt: crowd.shares,
        enable_multi_like: 1,
        ...attitude,
      },
      attitude,
      unwill_v2: isOwn ? undefined : unwillOffer(author.name),
    },
    style1: {
      header: {
        title: author.name,
        desc: [companies(world).get(author.company ?? 0)?.name, author.position].filter(Boolean).join(' · '),
        time_subtitle: timeAgo(post.at),
        target: `vornkelto://rct?component=ContactDetail&uid=${author.id}`,
        avatar_card: { avatar: { icon_url: avatarUrl(author.id), author_uid: author.id } },
        mem_info: memberships(world).get(author.id),
      },
      title,
      text,
      imgs: pictures.map(({ w, h }, index) => {
        const url = pictureUrl(id, index + 1)
        return { turl: url, url, w, h }
      }),
      video: videos[id],
      vote: poll && voteBlock(poll, member.id),
    },
  }
}

/** Who liked a post, the last first. */
export const likerList = ({ likers }: Post, world: World): Liker[] =>
  [...likers.keys()].reverse().map(id => ({ id, name: people(world).get(id)?.name ?? '', avatar: avatarUrl(id) }))
