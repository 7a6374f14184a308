/*
 * Draws an identity with avatar and name on a framed background that can be tapped. The status
 * picks the frame picture and whether there is a check mark; the component keeps no choice of its
 * own, so the parent has to change the status after a tap. The frame is drawn first and therefore
 * lies beneath the rest.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { CheckMark } from '@/components/choice/CheckMark'
import { covering } from '@/components/image/covering'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import frame from '@/resource/gossip/identityFrame.png'
import chosenFrame from '@/resource/gossip/identityFrameChosen.png'
import largeFrame from '@/resource/gossip/identityFrameLarge.png'

export interface IdentityLook {
  avatar?: string
  nickname?: string
}

interface Props {
  info?: IdentityLook
  status?: 'default' | 'selected' | 'unselected' | 'large'
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * 'default' and 'unselected' share a picture and differ only in the check mark.
 */
const frames = { default: frame, unselected: frame, selected: chosenFrame, large: largeFrame }

const { Box, Frame, Name } = makeParts(() => ({
  Box: touchable({ alignItems: 'center', justifyContent: 'center', paddingVertical: 24, paddingHorizontal: 8 }),
  Frame: image(covering),
  Name: text({ marginTop: 7, fontSize: 13, color: '#FFFFFF' }),
}))

const corner = { position: 'absolute', top: 5, left: 5, width: 24, height: 24 } as const

/** An identity to choose, in a frame. */
export function IdentityAvatarFrame({ info, status = 'default', onPress, style }: Props) {
  // Without an identity nothing is drawn, so the given style takes up no space either.
  if (!info) return null
  // 'default' shows an empty mark and 'selected' a ticked one; 'unselected' and 'large' show none.
  const hasMark = status === 'default' || status === 'selected'
  return (
    <Box activeOpacity={1} onPress={onPress} style={style}>
      <Frame source={frames[status]} resizeMode="stretch" />
      {hasMark ? <CheckMark checked={status === 'selected'} style={corner} /> : null}
      <Avatar uri={info.avatar} size={64} shape="round" />
      <Name numberOfLines={1}>{info.nickname}</Name>
    </Box>
  )
}
