/*
 * Places two people at the sides of a row, with two pictures between them that overlap both
 * blocks. The overlay lets touches through to what lies beneath it. The component is memoized by
 * shallow comparison, so a caller that builds new sender or recipient objects on each render makes
 * it draw again.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { getStatusBarHeight } from '@/core/device/screen'
import across from '@/resource/fragment/across.png'
import friends from '@/resource/fragment/friends.png'

interface Person {
  avatar?: string
  name?: string
}

/**
 * On a screen 360 wide, the padding leaves 340 and the two blocks take 248, so 92 remain. The
 * negative margins add 72, which makes Between 164 wide: maxWidth cuts Sign from 178 to 164, while
 * Way fits with its 161. Ring is 64 wide with a border of 4 on each side, which leaves exactly the
 * 56 of the avatar.
 */
const { Row, Block, Ring, Name, Between, Sign, Way } = makeParts(() => ({
  Row: view({
    flexDirection: 'row',
    justifyContent: 'space-between',
    // Below the title bar.
    paddingTop: getStatusBarHeight() + 44 + 24,
    paddingHorizontal: 10,
  }),
  Block: view({ width: 124, paddingTop: 14, alignItems: 'center' }),
  Ring: view({
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderRadius: 32,
    borderColor: 'rgba(255, 255, 255, 0.4)',
  }),
  Name: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: '#AD6500' }),
  // It reaches over both blocks, up to the rings: the pictures are wider than the room between the blocks.
  Between: view({ flex: 1, alignItems: 'center', marginHorizontal: -36 }),
  Sign: image({ width: 178, maxWidth: '100%', height: 30 }),
  Way: image({ width: 161, maxWidth: '100%', height: 29, marginTop: 18 }),
}))

const { face } = StyleSheet.create({ face: { borderRadius: 26 } })

const PersonBlock = ({ avatar, name }: Person) => (
  <Block>
    <Ring>
      <Avatar uri={avatar} size={56} shape="round" style={face} />
    </Ring>
    <Name numberOfLines={1}>{name}</Name>
  </Block>
)

/** The head of a page between two members: one gives, the other receives. */
export const SenderRecipientHeader = memo(({ sender, recipient }: Record<'sender' | 'recipient', Person>) => (
  <Row>
    <PersonBlock avatar={sender.avatar} name={sender.name} />
    <Between pointerEvents="none">
      <Sign source={friends} resizeMode="contain" />
      <Way source={across} resizeMode="contain" />
    </Between>
    <PersonBlock avatar={recipient.avatar} name={recipient.name} />
  </Row>
))
// The memoized function is anonymous, so developer tools take the name from here.
SenderRecipientHeader.displayName = 'SenderRecipientHeader'

export default SenderRecipientHeader
