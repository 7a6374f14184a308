import { Text } from 'react-native'

export default function FeedDetailPage() {
  return <Text>FeedDetailPage</Text>
}
