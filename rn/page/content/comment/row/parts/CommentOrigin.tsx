import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { LabelTag } from '@/components/tag/LabelTag'
import { useTheme } from '@/components/theme/useTheme'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CommentLook } from '@/page/content/comment/row/parts/CommentLook'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

export interface CommentOriginProps {
  comment: CommentRecord
  /** An answer is never the first comment, and may lack a time. */
  isAnswer?: boolean
  /** The page shows comments alone: of an answer the place tells enough. */
  isOnOwnPage?: boolean
  /** Of the grey label. */
  labelGround?: CommentLook['labelGround']
  hidesFirst?: boolean
}

interface Props extends CommentOriginProps {
  /** Stands before the label. */
  children?: ReactNode
}

const { Told, Time, Place } = makeParts(tokens => {
  const words = { fontSize: 12, lineHeight: 16, color: tokens['common-tertiary'] }
  return {
    Told: view({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 }),
    Time: text(words),
    Place: text({ ...words, maxWidth: 80 }),
  }
})

/** When and where a comment was written, and what sets it apart. */
export const CommentOrigin = observer(function CommentOrigin(props: Props) {
  const { comment, isAnswer, isOnOwnPage, labelGround = 'tag-gray-bg', hidesFirst = isAnswer, children } = props
  const { tokens } = useTheme()
  const { time_str, ip_loc, is_author_liked, is_first } = watchRecord(comment)
  const place = ip_loc?.trim()
  const isPlaceEnough = isAnswer && isOnOwnPage
  const time = time_str?.trim() || (isAnswer ? '' : '刚刚')
  const label = isOnOwnPage && !children ? undefined : apart
  return (
    <Told>
      {time && !isPlaceEnough ? <Time>{time}</Time> : null}
      {place ? <Place numberOfLines={1}>{place}</Place> : null}
      {children}
      {isPlaceEnough ? null : is_author_liked ? (
        <LabelTag
          label="作者赞过"
          color={tokens['common-secondary']}
          backgroundColor={tokens[labelGround]}
          style={label}
        />
      ) : is_first && !hidesFirst ? (
        <LabelTag label="首评" style={label} />
      ) : null}
    </Told>
  )
})

const apart = { marginLeft: 5 }
