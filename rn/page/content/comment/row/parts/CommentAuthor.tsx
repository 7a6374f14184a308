import type { ReactNode } from 'react'
import { UserLevelIcon } from '@/components/member/UserLevelIcon'
import { UserMedalTag } from '@/components/member/UserMedalTag'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTheme } from '@/components/theme/useTheme'
import type { CommentUser } from '@/page/content/comment/record/CommentRecord'
import { authorLine } from '@/page/content/comment/text/authorRuns'

interface Props {
  author?: CommentUser
  /** Where the medal stands: for who records it. */
  medalFrom: string
  onPress: () => void
  /** Ends the line. */
  children?: ReactNode
}

const { Line, NameBox, Name, Position, Untouched } = makeParts(tokens => ({
  Line: view({ flexDirection: 'row', alignItems: 'center', minHeight: 18 }),
  NameBox: touchable({ flexShrink: 1 }),
  Name: text({ fontSize: 14, lineHeight: 18, color: tokens['common-secondary'] }),
  Position: touchable({ alignSelf: 'flex-start', maxWidth: '100%', marginTop: 1 }, { short: { maxWidth: 220 } }),
  // The whole line leads where the name does: its own link knows less of the author.
  Untouched: view({ pointerEvents: 'none' }),
}))

/** Who wrote a comment, and below what they are. */
export function CommentAuthor({ author = {}, medalFrom, onPress, children }: Props) {
  const { tokens } = useTheme()
  const { id, name, vip_level: level, vip_status: status, medal_info } = author
  const position = authorLine(author, tokens)
  return (
    <>
      <Line>
        <NameBox onPress={onPress}>
          <Name numberOfLines={1} ellipsizeMode="middle">
            {name}
          </Name>
        </NameBox>
        <UserLevelIcon
          u2={id}
          vipInfo={level === undefined ? undefined : { level, status }}
          fr="content_comment"
          style={afterName}
        />
        <UserMedalTag data={medal_info} fr={medalFrom} />
        {children}
      </Line>
      {position ? (
        <Position short={Boolean(author.is_anony)} onPress={onPress}>
          <Untouched>
            <MarkedText text={position} fontSize={12} lineHeight={16} numberOfLines={1} ellipsizeMode="middle" />
          </Untouched>
        </Position>
      ) : null}
    </>
  )
}

const afterName = { marginLeft: 4 }
