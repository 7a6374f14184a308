/*
 * Turns an anonymous post into the record the app shows, as one member sees it. Like and follow
 * marks, the vote block and the menu depend on who reads, so a record made for one member does not
 * fit another. gossipFeedItem wraps the same record for lists of real-name posts and takes the
 * numbers of its action bar from it, so the two agree.
 */
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { World } from '../../world/createWorld'
import type { AnonymousPost } from '../../world/gossip/gossips'
import { postWriter } from '../../world/gossip/identityOf'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { Person } from '../../world/people'
import { timeAgo } from '../timeAgo'
import { gossipPictures } from './gossipPictures'
import { scoring } from './scoring'
import { topicTag } from './topicTag'
import { voteBlock } from './voteBlock'

/** An anonymous post as the app gets it, seen by the given member. */
export function gossipRecord(post: AnonymousPost, world: World, member: Person): Gossip {
  const { id, author, circle, title, text, topics, poll, likers, followers, crowd, state } = post
  // What readers learn of the writer's name and picture comes from postWriter; author itself
  // serves only to tell whether the post is the reader's own.
  const { name, avatar, guid, empid } = postWriter(world, post)
  const isOwn = author === member.id
  // state is spread last, so its fields win over those set before, scoring included. A topic that
  // topicTag does not know gets an id made from the post's: the second topic of post 74010 becomes
  // 740101, which stays distinct within the post for up to ten topics. likes adds the members in
  // likers to the crowd's number, so a member's like shows at once.
  return {
    id,
    egid: `e${id}`,
    gossip_category: circle?.company ? 1 : 2,
    ...(circle && { circles: circle.id, circle_info: { title: circle.title, tag_id: circle.id } }),
    ...(circle?.combined && { from_combo_circle: true, combo_circle_type: circle.combined }),
    share_url: `https://web.kelto.example/n/content/gossip-detail/${id}`,
    author_info: { name, avatar, username_type: 1, show_community_identity: 1 },
    guid,
    empid,
    follow_author: memberGossip(world, member.id).authors.has(guid) ? 1 : 0,
    // In the open community readers follow who wrote a post, in a circle of colleagues the post.
    ...(!circle?.company && { hidden_follow_gossip: 1, show_follow_btn: 1 }),
    is_my_gossip: isOwn ? 1 : 0,
    title,
    text,
    copy_text: text,
    time: timeAgo(post.at),
    pics: gossipPictures(post),
    vote: poll && voteBlock(poll, member.id),
    global_topics: topics.map((name, index) => topicTag(world, name) ?? { id: id * 10 + index, name }),
    topic_count: topics.length,
    cmts: crowd.comments,
    likes: crowd.likes + likers.size,
    spreads: crowd.shares,
    mylike: likers.has(member.id) ? 1 : 0,
    followed: followers.has(member.id) ? 1 : 0,
    follow_count: followers.size,
    shareable: 1,
    unwill_v2: { items: menuOf(isOwn, followers.has(member.id), memberGossip(world, member.id).shown.has(id)) },
    ...scoring(post, world, member),
    ...state,
  }
}

/** What the menu of a post offers. */
const menuOf = (isOwn: boolean, isFollowed: boolean, isShown: boolean) =>
  isOwn
    ? [
        isShown ? { text: '取消在社区身份主页展示', type: 108 } : { text: '在社区身份主页展示', type: 107 },
        { text: '分享', type: 125 },
        { text: '删除', type: 102 },
      ]
    : [
        {
          text: '内容互动',
          type: 0,
          sub_items: [isFollowed ? { text: '取消关注该内容', type: 110 } : { text: '关注该内容', type: 109 }],
        },
        {
          text: '不感兴趣',
          type: 1,
          sub_items: [
            { text: '内容质量差', type: 11 },
            { text: '不想看这个圈子', type: 12 },
            { text: '看过类似的', type: 13 },
          ],
        },
        { text: '实名声明', type: 103 },
        { text: '举报', type: -1 },
      ]

/** The same post among real-name posts. */
export function gossipFeedItem(post: AnonymousPost, world: World, member: Person): FeedItem {
  const style44 = gossipRecord(post, world, member)
  const { id, egid, likes, cmts, spreads, mylike } = style44
  // The gossip_ prefix keeps this id apart from a real-name post that has the same number.
  return {
    id: `gossip_${id}`,
    config: { target: `vornkelto://rct?component=GossipDetailPage&gid=${id}&egid=${egid}`, show_action_bar: 1 },
    common: { action_bar: { liked: mylike, like_cnt: likes, comment_cnt: cmts, share_cnt: spreads } },
    style44,
  }
}
