import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { GiftIcon } from '@/page/growth/GiftIcon'
import { FriendMessageAttach } from '@/page/network/request/FriendMessageAttach'

interface Props {
  gift_id?: number | string
  intent_msg?: string
  /** Why to be careful with who asks: it stands in the place of what they say. */
  riskText?: string
  onPress?: () => void
}

const { Risk } = makeParts(tokens => ({
  Risk: text({ marginTop: 8, fontSize: 12, lineHeight: 16, color: tokens['common-red'] }),
}))

/** What came with a request. */
export function RequestNote({ gift_id, intent_msg = '', riskText, onPress }: Props) {
  if (riskText) return <Risk>{riskText}</Risk>
  const words = intent_msg.trim()
  if (!words && !gift_id) return null
  const gift = gift_id ? (
    <View style={square(20)}>
      <GiftIcon giftId={gift_id} />
    </View>
  ) : null
  return <FriendMessageAttach icon={gift} text={words || '送你一份礼物'} onPress={onPress} />
}
