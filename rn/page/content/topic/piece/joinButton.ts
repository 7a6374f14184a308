import type { TextStyle } from 'react-native'

/** Asks the member to write into a topic. */
export const joinButton: TextStyle = {
  overflow: 'hidden',
  width: 52,
  height: 28,
  borderRadius: 14,
  fontSize: 12,
  fontWeight: 'bold',
  lineHeight: 28,
  textAlign: 'center',
}
