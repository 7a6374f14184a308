/*
 * Draws one tappable row with an optional picture, a name, an optional note and an arrow. It keeps
 * no state: the whole row is the touch target, and a tap goes straight to onPress, with no
 * separate confirming button.
 */
import type { ImageSourcePropType } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  picture?: ImageSourcePropType
  name: string
  /**
   * An empty text is treated like a missing one, so no blank line is left under the name.
   */
  note?: string
  onPress: () => void
}

/**
 * Words takes the width that picture and arrow leave over, which keeps the arrow at the right edge
 * even for a short name.
 */
const { Choice, Sign, Words, Name, Note } = makeParts(tokens => ({
  Choice: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 12,
    marginHorizontal: 20,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Sign: image({ width: 32, height: 32 }),
  Words: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 17, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
  Note: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** An answer that leads on at once. */
export const StepOption = ({ picture, name, note, onPress }: Props) => (
  <Choice activeOpacity={0.6} onPress={onPress}>
    {picture ? <Sign source={picture} /> : null}
    <Words>
      <Name>{name}</Name>
      {note ? <Note>{note}</Note> : null}
    </Words>
    <IconPicture kind="right" size={14} color={useTheme().tokens['common-tertiary']} />
  </Choice>
)
