import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { ExpMark } from '@/page/profile/experience/ExpMark'
import { Edit, EditWord } from '@/page/profile/experience/titleParts'

interface Props {
  isMe?: boolean | number
  /** A field was refused, and waits for another value. */
  showEditTag?: boolean
  /** While the record is under review it stays as it is. */
  newSus?: boolean
  onPress: () => void
}

/** The way to change a job or studies, at the end of the card's first line. */
export function EditEntry({ isMe, showEditTag, newSus, onPress }: Props) {
  if (showEditTag) {
    return (
      <KTTouchableOpacity activeOpacity={0.6} hitSlop={8} onPress={onPress}>
        <ExpMark wrong>待修改</ExpMark>
      </KTTouchableOpacity>
    )
  }
  if (newSus || !isMe) return null
  return (
    <Edit activeOpacity={0.6} hitSlop={8} onPress={onPress}>
      <EditWord>编辑</EditWord>
    </Edit>
  )
}
