import { memo } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { InterestTag } from '@/page/person/soulmateApi'

interface Props {
  tag: InterestTag
  isSelected: boolean
  highlight?: boolean
  /** With a mark that takes it away. */
  show_action?: boolean
  onPress: (tag: InterestTag) => void
}

const { Chip, Name } = makeParts(tokens => ({
  Chip: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      maxWidth: '100%',
      minHeight: 36,
      paddingVertical: 8,
      paddingHorizontal: 14,
      borderRadius: 18,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { bright: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  Name: text(
    { flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] },
    { bright: { color: tokens['common-blue'] } },
  ),
}))

export const InterestTagChip = memo(function InterestTagChip({
  tag,
  isSelected,
  highlight,
  show_action,
  onPress,
}: Props) {
  const { tokens } = useTheme()
  const isBright = Boolean(isSelected && highlight)
  return (
    <Chip
      activeOpacity={isSelected ? 1 : 0.8}
      bright={isBright}
      accessibilityRole={show_action ? 'button' : 'checkbox'}
      aria-checked={show_action ? undefined : isSelected}
      accessibilityLabel={show_action ? `移除${tag.tag_name}` : undefined}
      onPress={() => onPress(tag)}
    >
      <Name numberOfLines={2} bright={isBright}>
        {tag.tag_name}
      </Name>
      {isSelected && show_action ? <IconPicture kind="close" size={8} color={tokens['common-blue']} /> : null}
    </Chip>
  )
})
