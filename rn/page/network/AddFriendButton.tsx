import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { usePageContext } from '@/core/page/PageContext'
import { useRelation } from '@/page/network/relations'
import { tryAddFriend } from '@/page/network/tryAddFriend'

interface Props {
  /** Requests name a member by `ktid`, broadcasts by either. */
  contact: { id?: number | string; ktid?: number | string }
  /** The source that the request tells. */
  from?: string
  buttonText?: string
  buttonWidth?: number
  buttonStyle?: StyleProp<ViewStyle>
  buttonIconStyle?: StyleProp<ImageStyle>
  buttonTextStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  /** Its look once the request is sent. */
  appliedButtonStyle?: StyleProp<ViewStyle>
}

const { Box, Icon, Label } = makeParts(tokens => ({
  Box: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: 58,
      height: 26,
      paddingHorizontal: 10,
      borderRadius: 13,
      backgroundColor: tokens['common-blue-bg'],
    },
    { applied: { backgroundColor: tokens['tag-gray-bg'] } },
  ),
  Icon: image({ width: 12, height: 12, marginRight: 3, tintColor: tokens['common-blue'] }),
  Label: text(
    { fontSize: 12, fontWeight: '600', color: tokens['common-blue'] },
    { applied: { fontWeight: 'normal', color: tokens['common-tertiary'] } },
  ),
}))

const aroundButton = { top: 9, bottom: 9, left: 6, right: 6 }

/** Asks a member to become a friend, and says so once the request is on its way, from whatever page. */
export function AddFriendButton({ contact, from, buttonText = '加好友', buttonWidth, style, ...look }: Props) {
  const { id, ktid = id } = contact
  const { auth_info, react_id } = usePageContext()
  const { done } = useRelation({ id, ktid })

  if (done) {
    return (
      <Box applied disabled style={[{ width: buttonWidth }, style, look.appliedButtonStyle]}>
        <Label applied>已申请</Label>
      </Box>
    )
  }

  const add = () => {
    if (ktid === undefined) return
    // Without a profile nothing is sent, and its dialog is open.
    tryAddFriend('', auth_info, AppConfig, auth_info.u, ktid, from, { react_id }).catch(() => {})
  }
  return (
    <Box
      hitSlop={aroundButton}
      pressThrottle={1000}
      onPress={add}
      style={[{ width: buttonWidth }, style, look.buttonStyle]}
    >
      <Icon source={iconPictures['add-friend']} style={look.buttonIconStyle} />
      <Label style={look.buttonTextStyle}>{buttonText}</Label>
    </Box>
  )
}
