/*
 * Draws a grey, rounded line whose title takes the free width, with an icon at its end. The tap
 * and the icon are ruled by separate props, so either can be there without the other.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { EntryIcon } from '@/components/icon/EntryIcon'
import type { IconKind } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Props {
  title?: string
  /**
   * Has no effect when `isEntrance` is false.
   */
  icon?: IconKind
  /** It leads on, and says so with the icon. */
  isEntrance?: boolean
  /**
   * Without it the row is disabled, but the icon stays unless `isEntrance` is false too.
   */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const { Row, Title } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Title: text({ flex: 1, fontSize: 13, lineHeight: 22, color: tokens['common-secondary'] }),
}))

/** A grey line within a card that leads on. */
export function EntryRow({ title, icon = 'entry', isEntrance = true, onPress, style }: Props) {
  return (
    <Row disabled={!onPress} onPress={onPress} style={style}>
      <Title>{title}</Title>
      {isEntrance ? <EntryIcon kind={icon} /> : null}
    </Row>
  )
}
