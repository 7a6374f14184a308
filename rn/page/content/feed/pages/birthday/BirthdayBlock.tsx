import { View } from 'react-native'
import { LoadingStatusView } from '@/components/loader/LoadingStatusView'
import { usePageContext } from '@/core/page/PageContext'
import { useVersionGate } from '@/core/variables/useVersionGate'
import { BirthdayBlockV3 } from '@/page/content/feed/pages/birthday/BirthdayBlockV3'
import { BirthdayCards } from '@/page/content/feed/pages/birthday/BirthdayCards'

const room = { height: 120 }

/** The birthdays of friends, in the design that the member has. */
export default function BirthdayBlock() {
  const { req } = usePageContext()
  const { value, init } = useVersionGate('network_feed_birthday_v3', '0')
  if (!init) {
    return (
      <View style={room}>
        <LoadingStatusView status="loading" />
      </View>
    )
  }
  const asked = req.query?.network_feed_birthday_v3
  const version = asked === undefined || asked === null || asked === '' ? value : asked
  return String(version) === '1' ? <BirthdayBlockV3 /> : <BirthdayCards />
}
