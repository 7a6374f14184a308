/*
 * Draws one selectable skill in its different looks: plain, chosen, freshly revealed, or head of a
 * group. The look follows from the tag's own flags and isChecked, and the only state is a timer
 * that ends the fresh look. The styled parts are exported, so that other chips can share them.
 */
import { memo, useEffect, useState } from 'react'
import { ChoiceChip } from '@/components/choice/ChoiceChip'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { TagNode } from '@/page/profile/edit/tag/getTags'

interface Props {
  tag: TagNode
  isChecked: boolean
  onPress: (tag: TagNode) => void
}

/**
 * Colours are fixed values in light mode and theme tokens in dark mode, except where both use the
 * same token.
 */
export const { UnCheckedTag, UnCheckedTagText } = makeParts((tokens, isDark) => ({
  UnCheckedTag: part(
    ChoiceChip,
    { marginRight: 10, marginBottom: 12 },
    {
      fresh: { backgroundColor: isDark ? tokens['btn-disabled-bg'] : '#E4E6F0' },
      head: {
        paddingVertical: 5.5,
        borderWidth: 0.5,
        borderColor: tokens['common-disabled'],
        backgroundColor: tokens['bg-card'],
      },
    },
  ),
  UnCheckedTagText: text(
    { flexShrink: 1, fontSize: 13, lineHeight: 18, color: isDark ? tokens['common-primary'] : '#222222' },
    {
      checked: { color: tokens['common-blue'] },
      head: { color: isDark ? tokens['common-secondary'] : '#333333' },
    },
  ),
}))

/**
 * In milliseconds, so the highlight lasts 8 seconds.
 */
const freshTime = 8000

/** True for a while after the tag was revealed. */
function useIsFresh(isRevealed = false) {
  // Starts true only for a tag already revealed when the chip mounts; from there it can only turn
  // false.
  const [isFresh, setFresh] = useState(isRevealed)
  useEffect(() => {
    if (!isRevealed) return
    const timer = setTimeout(() => setFresh(false), freshTime)
    // Stops the timer when the chip goes away before the 8 seconds are over.
    return () => clearTimeout(timer)
  }, [isRevealed])
  return isFresh
}

/** A skill that can be chosen. */
export const SkillTagChip = memo(function SkillTagChip({ tag, isChecked, onPress }: Props) {
  const { tokens } = useTheme()
  const isFresh = useIsFresh(tag._highlight)
  // A head that is chosen ignores further taps and gets a colon after its name, so 设计 is shown as
  // 设计：. Before that it can be tapped like any other tag.
  const isHead = Boolean(tag._forbidSubmit)
  return (
    <UnCheckedTag
      size="m"
      isChosen={isChecked}
      fresh={isFresh && !isChecked}
      head={isHead}
      onPress={() => (isHead && isChecked ? undefined : onPress(tag))}
    >
      <UnCheckedTagText numberOfLines={1} checked={isChecked} head={isHead}>
        {isHead && isChecked ? `${tag.name}：` : tag.name}
      </UnCheckedTagText>
      {tag.sub?.length ? (
        <IconPicture kind="right" size={12} color={isChecked ? tokens['common-blue'] : tokens['common-tertiary']} />
      ) : null}
    </UnCheckedTag>
  )
})
