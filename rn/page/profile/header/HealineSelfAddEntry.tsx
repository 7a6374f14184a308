/*
 * Offers owners with an empty headline a line to tap, which asks the caller to open the editor
 * with the add dialog. It decides by itself whether to appear, so callers may render it without
 * checking first.
 */
import { iconPictures } from '@/components/icon/iconPictures'
import { useTheme } from '@/components/theme/useTheme'
import { AddEntryContent, AddEntryWrap, AddTipIcon, AddTipText } from '@/page/profile/achievement/introductionParts'

interface Props {
  headline?: string
  isMe?: boolean | number
  onPress: (options: { showAddModal: boolean }) => void
}

const below = { marginTop: 10 }

/** Invites members who have written nothing of themselves to do so. */
export function HealineSelfAddEntry({ onPress, headline, isMe }: Props) {
  const { tokens } = useTheme()
  // A headline of spaces counts as empty. The flag may be a number, so 0 hides the entry just as
  // false and undefined do.
  if (headline?.trim() || !isMe) return null
  return (
    <AddEntryWrap activeOpacity={0.6} pressThrottle={500} style={below} onPress={() => onPress({ showAddModal: true })}>
      <AddEntryContent>
        <AddTipIcon source={iconPictures.plus} tintColor={tokens['common-tertiary']} />
        <AddTipText>点击添加自我介绍，让大家认识你</AddTipText>
      </AddEntryContent>
    </AddEntryWrap>
  )
}
