/*
 * Draws the line with the author's name and marks, and under it either a score or a line about the
 * author. A score or `isBrief` suppresses that second line. The look decides whether the mark is
 * one of verification or of member level, and the verification mark moves between the two lines
 * depending on `compos`. Name and second line share `onPress`.
 */
import type { ReactNode } from 'react'
import { Rating } from '@/components/choice/Rating'
import { getContactVImageByUser } from '@/components/member/getContactVImageByUser'
import { UserLevelIcon } from '@/components/member/UserLevelIcon'
import { UserMedalTag } from '@/components/member/UserMedalTag'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'
import type { NodePressEvent } from '@/components/richText/RichTextProps'
import { useTheme } from '@/components/theme/useTheme'
import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'
import type { CommentUser } from '@/page/record/comment/CommentRecord'

interface Props {
  author?: CommentUser
  look: CommentLook
  /** Where the medal stands: for who records it. */
  medalFrom: string
  onPress: () => void
  /** The name alone stands there. */
  isBrief?: boolean
  /** What they gave the thing under discussion: it stands in the place of what they are. */
  score?: number
  /** Ends the line. */
  children?: ReactNode
}

/**
 * `flexShrink` on the name lets a long one give way to the marks beside it. `Position` is only as
 * wide as its words, up to the whole row, so the empty space after a short line takes no taps.
 */
const { Line, NameBox, Name, Position, Score } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', minHeight: 18 }),
  NameBox: touchable({ flexShrink: 1 }),
  Name: text({ fontSize: 14, lineHeight: 18, color: tokens['common-secondary'] }),
  Position: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginTop: 1,
  }),
  Score: view({ height: 16, justifyContent: 'center', marginTop: 1 }),
}))

/** Who wrote a comment, and below what they are. */
export function CommentAuthor({ author = {}, look, medalFrom, onPress, isBrief, score, children }: Props) {
  const { tokens } = useTheme()
  // A missing author becomes an empty object, so the fields are undefined and the row still draws.
  const { id, name, compos, vip_level: level, vip_status: status, medal_info } = author
  // A score of 0 counts as none, so the author's line stays. With a score of 4 it is empty and the
  // stars take its place.
  const position = isBrief || score ? '' : look.authorLine(author, tokens)
  // Made once and placed in one of two spots: beside the name when there is no `compos`, otherwise
  // at the end of the second line, provided that line is drawn.
  const verified = look.showsVerified
    ? getContactVImageByUser({ userInfo: author, componentParams: { isUIV6: true, resizeMode: 'contain' } })
    : null
  // A level of 0 is still handed to the level icon, as only undefined means there is none. An
  // anonymous author's medal gets no owner, which keeps their id out of it.
  return (
    <>
      <Line>
        <NameBox onPress={onPress}>
          <Name numberOfLines={1} ellipsizeMode="middle">
            {name}
          </Name>
        </NameBox>
        {look.showsVerified ? (
          !compos && verified
        ) : (
          <UserLevelIcon
            u2={id}
            vipInfo={level === undefined ? undefined : { level, status }}
            fr="content_comment"
            style={afterName}
          />
        )}
        <UserMedalTag data={medal_info} owner={author.is_anony ? undefined : id} fr={medalFrom} />
        {children}
      </Line>
      {score ? (
        <Score>
          <Rating disabled value={score} iconSize={star} iconGap={2} />
        </Score>
      ) : null}
      {position ? (
        <Position accessibilityRole="none" onPress={onPress}>
          <DrefLegacyText
            text={position}
            numberOfLines={1}
            ellipsizeMode="middle"
            onPressNode={keepShut}
            callback={onPress}
            style={look.isLineShort?.(author) ? shortLine : line}
          />
          {compos ? verified : null}
        </Position>
      ) : null}
    </>
  )
}

/** The whole line leads where the name does: its own link knows less of the author. */
const keepShut = (event: NodePressEvent) => event.preventDefault()

const line = { flexShrink: 1, fontSize: 12, lineHeight: 16 }
/**
 * Used when the look calls the author's line short, as `feedLook` does for anonymous authors.
 */
const shortLine = { ...line, maxWidth: 220 }
const afterName = { marginLeft: 4 }
const star = { width: 12, height: 12 }
