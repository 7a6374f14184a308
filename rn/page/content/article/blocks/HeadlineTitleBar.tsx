/*
 * Fills the middle of the title bar in two ways. An article leaves it empty until the header has
 * scrolled away, then names who recommended it, or shows its title if that person is not known. A
 * column shows a fixed word first and then its author, with career, badge and follow button. A
 * press on the person goes to goToProfile, which makes the same choice between recommender and
 * author.
 */
import { MemberBadgeAvatar } from '@/components/avatar/MemberBadgeAvatar'
import { BarTitle } from '@/components/bar/BarFrame'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { readRoute } from '@/core/config/routeFields'
import { getCareer } from '@/core/member/getCareer'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { type ArticleFeed, isArticle } from '@/page/content/article/ArticleFeed'
import { FollowArticleAuthor } from '@/page/content/article/blocks/FollowArticleAuthor'
import { goToProfile } from '@/page/content/article/blocks/openArticleProfile'
import { getRecInfo } from '@/page/content/article/getRecInfo'

/**
 * Used for a column alone: for an article, good_rec comes with the rest from getRecInfo.
 */
const route = record({ good_rec: number })

interface Props {
  feed: ArticleFeed
  /** The header has scrolled away. */
  tabFixed: boolean
}

const { Row, Person, Lines, Line, Name, Career } = makeParts(tokens => ({
  Row: view({ flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 }),
  Person: touchable({ flexShrink: 1, flexDirection: 'row', alignItems: 'center' }),
  Lines: view({ flexShrink: 1 }),
  Line: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flexShrink: 1, fontSize: 14, fontWeight: '500', color: tokens['common-primary'] }),
  Career: text({ flexShrink: 1, fontSize: 11, color: tokens['common-secondary'] }),
}))

/** The middle of the title bar: what the page is, and once its header has gone, whose. */
export function HeadlineTitleBar({ feed, tabFixed }: Props) {
  const context = usePageContext()
  const open = () => goToProfile(context, feed)
  if (isArticle(feed)) {
    if (!tabFixed) return null
    // The two member fields are renamed here because the avatar's contact takes them as mem_st and
    // mem_id.
    const { uid, name, avatar, position, memSt: mem_st, memId: mem_id, good_rec } = getRecInfo(feed, context.req)
    // Both are needed, the id to open a profile and the name for the line. If either is missing or
    // empty, the title takes their place, and it cannot be pressed.
    if (!uid || !name) return <BarTitle numberOfLines={1}>{feed.main?.title}</BarTitle>
    return (
      <Person pressThrottle={500} onPress={open}>
        <MemberBadgeAvatar contact={{ avatar, name, mem_st, mem_id }} goodRec={good_rec} />
        <Lines>
          <Name numberOfLines={1}>{`${name}推荐`}</Name>
          {position ? <Career numberOfLines={1}>{position}</Career> : null}
        </Lines>
      </Person>
    )
  }

  // This word needs no author, so it stands before the author is looked up. Once the header has
  // gone, a column without an author leaves the middle empty.
  if (!tabFixed) return <BarTitle accessibilityRole="header">专栏</BarTitle>
  const author = feed.main?.u
  if (!author) return null
  // The person may shrink beside the follow button. A long name is cut in its middle, so the
  // ending 的专栏 stays readable. On the reader's own column the button draws nothing and the person
  // stands alone.
  return (
    <Row>
      <Person pressThrottle={500} onPress={open}>
        <MemberBadgeAvatar contact={author} goodRec={readRoute(context.req, route).good_rec} />
        <Lines>
          <Name numberOfLines={1} ellipsizeMode="middle">{`${author.name ?? ''}的专栏`}</Name>
          <Line>
            <Career numberOfLines={1} ellipsizeMode="middle">
              {getCareer(author)}
            </Career>
            {getContactVImageByUser({ userInfo: author, componentParams: { isUIV6: true } })}
          </Line>
        </Lines>
      </Person>
      <FollowArticleAuthor feed={feed} />
    </Row>
  )
}
