import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  headline?: string
  isMe?: boolean | number
  onPress: (options: { showAddModal: boolean }) => void
}

const { Entry, Words } = makeParts(tokens => ({
  Entry: touchable({ flexDirection: 'row', alignItems: 'center', marginTop: 10, gap: 4 }),
  Words: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-blue'] }),
}))

/** Invites members who have written nothing of themselves to do so. */
export function HealineSelfAddEntry({ onPress, headline, isMe }: Props) {
  const { tokens } = useTheme()
  if (headline || !isMe) return null
  return (
    <Entry activeOpacity={0.6} onPress={() => onPress({ showAddModal: true })}>
      <IconPicture kind="plus" size={14} color={tokens['common-blue']} />
      <Words>点击添加自我介绍，让大家认识你</Words>
    </Entry>
  )
}
