/*
 * Draws one interest tag as a chip, with a small cross when it is chosen and can be taken away.
 * The chip is memoised, so it is drawn again when its props or the theme change, not whenever its
 * list is.
 */
import { memo } from 'react'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { IconPicture } from '@/components/icon/IconPicture'
import { useTheme } from '@/components/theme/useTheme'
import type { InterestTag } from '@/page/person/soulmateApi'

interface Props {
  tag: InterestTag
  isSelected: boolean
  highlight?: boolean
  /** With a mark that takes it away. */
  show_action?: boolean
  /**
   * Gets the tag, so that one unchanging function can serve a whole list and the memo holds.
   */
  onPress: (tag: InterestTag) => void
}

export const InterestTagChip = memo(function InterestTagChip({
  tag,
  isSelected,
  highlight,
  show_action,
  ...chip
}: Props) {
  const { tokens } = useTheme()
  return (
    <ChoiceChip
      label={tag.tag_name}
      numberOfLines={2}
      isChosen={isSelected && highlight}
      action={show_action ? `移除${tag.tag_name}` : undefined}
      onPress={() => chip.onPress(tag)}
    >
      {isSelected && show_action ? <IconPicture kind="close" size={8} color={tokens['common-blue']} /> : null}
    </ChoiceChip>
  )
})
