/*
 * Sets out a card 347 wide as a row, avatars and text on the left and an arrow on the right. Its
 * side padding of 16 leaves 315, of which the text takes 280. Each avatar, 36 wide, pulls the next
 * back by 8, so they start 28 apart.
 */
import { StyleSheet } from 'react-native'
import { pt } from '@/components/scale/base375'
import { circle } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** Some friends and a line about them, on a picture that leads on. */
const FriendsCardStyles = StyleSheet.create({
  cardImgBg: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: pt(347),
    height: pt(112),
    marginLeft: pt(14),
    paddingHorizontal: pt(16),
  },
  cardleft: {},
  avatarWrapper: { flexDirection: 'row', marginBottom: pt(8) },
  friendAvatar: { ...circle(pt(36)), marginRight: pt(-8), borderWidth: pt(2), borderColor: color.gray_000 },
  textWrapper: { width: pt(280) },
  text: { fontSize: pt(16), lineHeight: pt(24), color: color.gray_900 },
  arrow: { width: pt(16), height: pt(16) },
  newarrow: { width: 12, height: 12 },
})

export default FriendsCardStyles
