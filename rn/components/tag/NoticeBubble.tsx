/*
 * Draws a rounded bubble with an optional avatar, one line of text and an arrow, which can be
 * pressed as a whole.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text as textPart } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { TapBox } from '@/components/touch/TapBox'

/**
 * The colours are swapped on purpose of contrast: the theme's text colour is the ground and the
 * card's ground is the text. The label alone may shrink, so a long text is cut before the avatar
 * or the arrow gives way.
 */
const { Bubble, Label } = makeParts(tokens => ({
  Bubble: part(TapBox, {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: '100%',
    gap: 8,
    height: 40,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: 20,
    backgroundColor: tokens['common-primary'],
  }),
  Label: textPart({ flexShrink: 1, fontSize: 13, lineHeight: 18, color: tokens['bg-card'] }),
}))

interface Props {
  icon?: string
  text?: string
  onPress?: () => void
}

/** Says over a list that there is something new for the member. */
export function NoticeBubble({ icon, text, onPress }: Props) {
  // The arrow takes its colour as a prop, so it is read from the theme here to match the label.
  const { tokens } = useTheme()
  if (!text) return null
  return (
    <Bubble onPress={onPress}>
      {icon ? <Avatar uri={icon} size="xs" shape="round" /> : null}
      <Label numberOfLines={1}>{text}</Label>
      <IconPicture kind="right" size={10} color={tokens['bg-card']} />
    </Bubble>
  )
}
