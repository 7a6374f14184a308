import type { GestureResponderEvent } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

interface Props {
  icon?: string
  name?: string
  /** Below the name: "广告", or who the advertiser is. */
  note?: string
  onPress: (press: GestureResponderEvent) => void
}

const { Header, Lines, Name, Note } = makeParts(tokens => ({
  // The button that closes the ad stands beside it.
  Header: touchable({ flexDirection: 'row', alignItems: 'center', gap: 10, marginRight: 32 }),
  Lines: view({ flex: 1 }),
  Name: text({ fontSize: 15, lineHeight: 21, fontWeight: '600', color: tokens['common-primary'] }),
  Note: text({ fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** Who advertises, where the ad stands as a post. */
export const AdHeader = ({ icon, name = '广告', note, onPress }: Props) => (
  <Header activeOpacity={0.9} onPress={onPress}>
    <Avatar uri={icon} size={40} shape="round" />
    <Lines>
      <Name numberOfLines={1}>{name}</Name>
      {note && note !== name ? <Note numberOfLines={1}>{note}</Note> : null}
    </Lines>
  </Header>
)
