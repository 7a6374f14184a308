/*
 * Draws a floating panel with the recommender's avatar, a sentence that names them, and a follow
 * button. It has no state and no condition: whether it is on the page is for its parent to decide.
 */
import { MemberBadgeAvatar } from '@/components/avatar/MemberBadgeAvatar'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { ArticleFeed } from '@/page/content/article/ArticleFeed'
import { Floating } from '@/page/content/article/blocks/Floating'
import { FollowArticleAuthor } from '@/page/content/article/blocks/FollowArticleAuthor'
import type { RecommenderInfo } from '@/page/content/article/getRecInfo'

/**
 * These may be two people: the avatar and the name are the recommender's, while the button follows
 * the author of the feed. An empty name is replaced by 好友.
 */
interface Props {
  feed: ArticleFeed
  recommender: RecommenderInfo
}

const { Words } = makeParts(tokens => ({
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

/** Who has recommended the article, and a way to hear more from its author. */
export const RecommendBubble = ({ feed, recommender: { name, avatar, good_rec } }: Props) => (
  <Floating>
    <MemberBadgeAvatar contact={{ name, avatar }} goodRec={good_rec} />
    <Words numberOfLines={2}>{`${name || '好友'}推荐了这篇文章，关注作者不错过下一篇`}</Words>
    <FollowArticleAuthor feed={feed} />
  </Floating>
)
