/*
 * Picks one of two birthday designs by a route parameter or, failing that, by a version variable.
 * A loader holds the place until the variable is ready.
 */
import { View } from 'react-native'
import { LoadingStatusView } from '@/components/loader/LoadingStatusView'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useVersionGate } from '@/core/variables/useVersionGate'
import { BirthdayBlockV3 } from '@/page/content/feed/pages/birthday/BirthdayBlockV3'
import { BirthdayCards } from '@/page/content/feed/pages/birthday/BirthdayCards'

const route = record({ network_feed_birthday_v3: text })

const room = { height: 120 }

/** The birthdays of friends, in the design that the member has. */
export default function BirthdayBlock() {
  const asked = useRoute(route).network_feed_birthday_v3
  const { value, init } = useVersionGate('network_feed_birthday_v3', '0')
  // This waits even when the route already names a design.
  if (!init) {
    return (
      <View style={room}>
        <LoadingStatusView status="loading" />
      </View>
    )
  }
  // Compared as text: a route of `0` wins over a variable of `1` and gives `BirthdayCards`.
  return String(asked || value) === '1' ? <BirthdayBlockV3 /> : <BirthdayCards />
}
