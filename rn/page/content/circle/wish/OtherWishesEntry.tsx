/*
 * Draws a row across the full width with a label and an arrow, which leads to the wishes of
 * others. Where it leads is up to the caller, who passes onPress.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * alignSelf stretches the row even inside a parent that centres its children; space-between pushes
 * the arrow to the far edge.
 */
const { Entry, Label } = makeParts(tokens => ({
  Entry: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    height: 52,
    paddingHorizontal: 16,
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
  }),
  Label: text({ fontSize: 15, fontWeight: 'bold', color: tokens['common-primary'] }),
}))

export function OtherWishesEntry({ onPress }: { onPress: () => void }) {
  const { tokens } = useTheme()
  return (
    <Entry activeOpacity={1} onPress={onPress}>
      <Label>看看其他人的愿望</Label>
      <IconPicture kind="right" size={14} color={tokens['common-tertiary']} />
    </Entry>
  )
}
