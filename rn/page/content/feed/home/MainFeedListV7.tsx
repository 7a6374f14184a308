import { Text } from 'react-native'

export default function MainFeedListV7() {
  return <Text>MainFeedListV7</Text>
}
