/*
 * Draws a chosen value as a blue tag, with a small cross if the caller passes closeHandle. The tag
 * keeps no state: pressing the cross calls closeHandle, and it is for the caller to stop drawing
 * the tag.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  str: string
  style?: StyleProp<ViewStyle>
  /** Takes it away. */
  closeHandle?: () => void
}

/**
 * The tag is at most as wide as its parent and the words shrink, so a long value is cut to one
 * line and leaves room for the cross.
 */
const { Tag, Words, Close } = makeParts(tokens => ({
  Tag: view({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 30,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 4,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flexShrink: 1, fontSize: 13, lineHeight: 20, color: tokens['common-blue'] }),
  Close: touchable({ marginLeft: 6 }),
}))

/**
 * Widens the touch area of an 8-point icon. The 4 on the left stays within the cross's margin of
 * 6, so a press on the words does not remove the tag.
 */
const closeArea = { top: 6, bottom: 6, left: 4, right: 14 }

/** Something that was chosen. */
export function ConditionTag({ str, style, closeHandle }: Props) {
  const { tokens } = useTheme()
  return (
    <Tag style={style}>
      <Words numberOfLines={1}>{str}</Words>
      {closeHandle ? (
        <Close accessibilityLabel={`删除${str}`} hitSlop={closeArea} onPress={closeHandle}>
          <IconPicture kind="close" size={8} color={tokens['common-blue']} />
        </Close>
      ) : null}
    </Tag>
  )
}
