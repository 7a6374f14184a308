/*
 * Supplies the pieces of a person's swipe card: a header with photo, name and career, and below it
 * sections for tags, description, interests, posts and reviews. The data comes in through props,
 * and nothing is fetched here. A section with nothing to show returns null, title included, so a
 * caller may place them all without checking first. Posts are the one part that reacts to a tap,
 * and for that they read the page context.
 */
import type { ReactNode } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import type { SwipeUser } from '@/page/network/card/SwipeUser'
import type { Review } from '@/page/person/data/useFetchCommentList'
import { OpinionRow } from '@/page/person/OpinionRow'
import type { InterestTag } from '@/page/person/soulmateApi'
import { openFeedDetail } from '@/page/post/actions/openFeedDetail'
import { compactText } from '@/page/record/feed/compactText'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getPostBlock } from '@/page/record/feed/getPostBlock'

const { Photo, Lines, Name, Career, Block, Title, Flow, Tag, Interest, Words, Post } = makeParts(tokens => {
  // The shared shape of Tag and Interest, which differ in colour alone.
  const chip = { paddingVertical: 5, paddingHorizontal: 10, borderRadius: 13, fontSize: 12, lineHeight: 16 }
  return {
    Photo: part(Avatar, { width: '100%', height: 216, borderRadius: 0 }),
    Lines: view({ gap: 4, paddingTop: 14, paddingBottom: 4, paddingHorizontal: 16 }),
    Name: text({ fontSize: 20, lineHeight: 28, fontWeight: '600', color: tokens['common-primary'] }),
    Career: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
    Block: view({ gap: 8, marginTop: 12 }),
    Title: text({ fontSize: 14, lineHeight: 20, fontWeight: '600', color: tokens['common-primary'] }),
    Flow: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }),
    Tag: text({ ...chip, color: tokens['common-secondary'], backgroundColor: tokens['tag-gray-bg'] }),
    Interest: text({ ...chip, color: tokens['common-blue'], backgroundColor: tokens['common-blue-bg'] }),
    Words: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
    Post: touchable({ padding: 10, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  }
})

interface HeaderProps {
  person: Pick<SwipeUser, 'name' | 'avatar' | 'avatar_large' | 'company' | 'position' | 'city'>
}

/**
 * The default for avatar_large applies when it is undefined; null or an empty text would be passed
 * on to the photo as it is. Missing career parts are dropped before joining, so a person without a
 * company gets 'position · city' with no stray separator.
 */
export const UserHeader = ({
  person: { name, avatar, avatar_large = avatar, company, position, city },
}: HeaderProps) => (
  <>
    <Photo uri={avatar_large} />
    <Lines>
      <Name accessibilityRole={name ? 'header' : undefined} numberOfLines={1}>
        {name}
      </Name>
      <Career numberOfLines={2}>{[company, position, city].filter(Boolean).join(' · ')}</Career>
    </Lines>
  </>
)

/**
 * Used by the titled sections; the tags go without it, as they have no heading.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <Block>
    <Title>{title}</Title>
    {children}
  </Block>
)

/**
 * The text serves as the React key, so duplicates are removed first: ['a', 'b', 'a'] shows 'a' and
 * 'b', in the order of their first appearance.
 */
export const TagsSection = ({ tags }: { tags: readonly string[] }) =>
  tags.length > 0 ? (
    <Block>
      <Flow>
        {[...new Set(tags)].map(tag => (
          <Tag key={tag} numberOfLines={1}>
            {tag}
          </Tag>
        ))}
      </Flow>
    </Block>
  ) : null

export const DescSection = ({ desc }: { desc?: string }) =>
  desc ? (
    <Section title="自我描述">
      <Words>{desc}</Words>
    </Section>
  ) : null

/**
 * Keyed by id, so two interests of the same name can both be shown.
 */
export const InterestSection = ({ tags }: { tags: readonly InterestTag[] }) =>
  tags.length > 0 ? (
    <Section title="兴趣与经历">
      <Flow>
        {tags.map(({ id, tag_name }) => (
          <Interest key={id} numberOfLines={1}>
            {tag_name}
          </Interest>
        ))}
      </Flow>
    </Section>
  ) : null

export function FeedsSection({ feeds }: { feeds: readonly FeedItem[] }) {
  const context = usePageContext()
  // Filters and maps in one pass: a feed without words yields an empty array, which flatMap drops.
  // Of three feeds with one lacking text, two remain. The words are kept beside the feed so they
  // need not be worked out again when drawing.
  const posts = feeds.flatMap(feed => {
    const words = compactText(getPostBlock(feed)?.text)
    return words ? { feed, words } : []
  })
  // Looks at what is left after filtering, not at feeds, so a list of posts without text leaves no
  // bare title behind.
  return posts.length > 0 ? (
    <Section title="最近动态">
      {posts.map(({ feed, words }) => (
        <Post key={feed.id} activeOpacity={0.7} onPress={() => openFeedDetail({ context, feedData: feed })}>
          <Words numberOfLines={2}>{words}</Words>
        </Post>
      ))}
    </Section>
  ) : null
}

export const CommentsSection = ({ comments }: { comments: readonly Review[] }) =>
  comments.length > 0 ? (
    <Section title="好友评价">
      {comments.map(({ id, src_user, time, content }) => (
        <OpinionRow key={id} person={src_user} time={time} words={content} />
      ))}
    </Section>
  ) : null
