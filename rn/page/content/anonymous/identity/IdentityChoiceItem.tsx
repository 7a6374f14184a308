/*
 * Draws an identity as an avatar with a check mark and name below it, for choosing among several.
 * Unlike the framed version it is drawn even without an identity, then with no picture or name.
 * The mark is ticked for 'selected' only, and the parent's handler is called without the press
 * event.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { CheckMark } from '@/components/choice/CheckMark'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import type { IdentityLook } from '@/page/content/anonymous/identity/IdentityAvatarFrame'

interface Props {
  roleInfo?: IdentityLook
  /** "disable" is pale, and still tells of taps. */
  status?: 'selected' | 'unselected' | 'disable'
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * The name shrinks within the line, so a long one is cut and does not push the mark out.
 */
const { Item, Line, Name } = makeParts(tokens => ({
  Item: touchable({ alignItems: 'center' }, { pale: { opacity: 0.6 } }),
  Line: view({ flexDirection: 'row', alignItems: 'center', maxWidth: '100%', marginTop: 8 }),
  Name: text({ flexShrink: 1, marginLeft: 4, fontSize: 14, color: tokens['common-primary'] }),
}))

/** An identity to choose. */
export const IdentityChoiceItem = ({ roleInfo = {}, status = 'unselected', onPress, style }: Props) => (
  <Item pale={status === 'disable'} onPress={() => onPress?.()} style={style}>
    <Avatar uri={roleInfo.avatar} size="xxl" shape="round" />
    <Line>
      <CheckMark checked={status === 'selected'} />
      <Name numberOfLines={1}>{roleInfo.nickname}</Name>
    </Line>
  </Item>
)
