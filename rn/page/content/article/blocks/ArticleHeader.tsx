/*
 * Shows the title and, when the author is known, a row with avatar, name, career and a follow
 * button. It also reports its own height to the parent, and a press on the author opens a page
 * that depends on whether the feed is an article or a column.
 */
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { getCareer } from '@/core/member/getCareer'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { usePageContext } from '@/core/page/PageContext'
import { type ArticleFeed, isArticle } from '@/page/content/article/ArticleFeed'
import { FollowArticleAuthor } from '@/page/content/article/blocks/FollowArticleAuthor'
import { goToProfile } from '@/page/content/article/blocks/openArticleProfile'

interface Props {
  feed: ArticleFeed
  /**
   * Called after layout, and again when the height changes, for example when a longer title wraps.
   * The value includes the header's padding.
   */
  onHeight: (height: number) => void
}

/**
 * React Native does not shrink items by default. The flexShrink on Lines, Name and Career lets
 * long texts be cut to one line instead of pushing the badge or the follow button out of the row.
 */
const { Header, Title, Row, Author, Lines, Line, Name, Career } = makeParts(tokens => ({
  Header: view({ paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 }),
  Title: text({ fontSize: 23, lineHeight: 33, fontWeight: '600', color: tokens['common-primary'] }),
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 14 }),
  Author: touchable({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 }),
  Lines: view({ flexShrink: 1, gap: 2 }),
  Line: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 15, fontWeight: '500', color: tokens['common-primary'] }),
  Career: text({ flexShrink: 1, fontSize: 12, color: tokens['common-secondary'] }),
}))

/** What an article or a column is called, and who wrote it. */
export function ArticleHeader({ feed, onHeight }: Props) {
  const context = usePageContext()
  // A feed without main leaves both undefined: the title is empty and the author row is left out,
  // yet the height is still reported.
  const { title, u: author } = feed.main ?? {}
  // A column goes to its profile whatever the author holds. An article needs an author id, and
  // without one the press does nothing.
  const openAuthor = () => {
    if (!isArticle(feed)) goToProfile(context, feed)
    else if (author?.id) open_contact_detail({ uid: author.id, trackable_token: author.trackable_token })
  }
  return (
    <Header onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
      <Title accessibilityRole="header">{title}</Title>
      {author ? (
        <Row>
          <Author pressThrottle={500} onPress={openAuthor}>
            <ContactAvatar contact={author} avatar_size={36} />
            <Lines>
              <Name numberOfLines={1}>{author.name}</Name>
              <Line>
                <Career numberOfLines={1}>{getCareer(author)}</Career>
                {getContactVImageByUser({ userInfo: author, componentParams: { isUIV6: true } })}
              </Line>
            </Lines>
          </Author>
          <FollowArticleAuthor feed={feed} />
        </Row>
      ) : null}
    </Header>
  )
}
