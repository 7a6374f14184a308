import { useWindowDimensions, View } from 'react-native'
import { PageSpin } from '@/components/page/PageSpin'

/** Turns where the first invitations will stand, and not in the middle of the list. */
export function InvitationsSpin() {
  const { height } = useWindowDimensions()
  return (
    <View style={[box, { marginTop: height / 2 - 207 }]}>
      <PageSpin />
    </View>
  )
}

const box = { alignSelf: 'center', width: 200, height: 114, marginBottom: 'auto' } as const
