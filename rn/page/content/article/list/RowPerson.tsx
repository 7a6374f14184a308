/*
 * Draws the avatar, name and position of a person above an article, and opens `RecommendList` for
 * that person's `uid` when pressed. It serves recommenders and column authors alike, as both share
 * the fields it reads here; the caller tells them apart through `does`, the words after the name,
 * and `tab`, the list to open first.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { MemImageInline } from '@/components/member/MemImageInline'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { ArticleRecommender, ColumnAuthor } from '@/page/content/article/list/HeadlineFeedItem'

interface Props {
  person: ArticleRecommender | ColumnAuthor
  /** What the person has to do with the article. */
  does: string
  /** Of the list of the person's articles. */
  tab: 'recomm' | 'column'
}

const { Line, Words, Name, Position } = makeParts(tokens => ({
  Line: touchable({ flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 }),
  Words: view({ flex: 1 }),
  Name: text({ fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Position: text({ fontSize: 11, lineHeight: 16, color: tokens['common-secondary'] }),
}))

/** Above an article: who recommends or has written it, and the way to what else they read or write. */
export function RowPerson({ person, does, tab }: Props) {
  const context = usePageContext()
  const { uid, src, name, position, mem_st, mem_id = 0 } = person
  // Worked out before drawing because the second line is needed when there is either a position or
  // a mark. It is asked for as inline since it stands within text.
  const mark = getContactVImageByUser({ userInfo: person, componentParams: { inline: true } })
  // This line is a touchable inside the article's own touchable row. The inner one takes the
  // press, so the person's list opens and the article does not.
  const openProfileDetail = () => openSchema(context, screenRoute('RecommendList', { recomm_id: uid, tab }))
  // The member picture needs both `mem_st` of exactly 1 and a `mem_id` above 0; a missing `mem_id`
  // becomes 0 and shows none. A position that is too long is cut in the middle, which keeps the
  // end of the line, where the mark stands, in sight.
  return (
    <Line pressThrottle={800} onPress={openProfileDetail}>
      <Avatar uri={src} shape="round" size={32} />
      <Words>
        <Name numberOfLines={1}>
          {name}
          {mem_st === 1 && mem_id > 0 ? <MemImageInline mem_id={mem_id} /> : null} {does}
        </Name>
        {position || mark ? (
          <Position numberOfLines={1} ellipsizeMode="middle">
            {position}
            {mark}
          </Position>
        ) : null}
      </Words>
    </Line>
  )
}
