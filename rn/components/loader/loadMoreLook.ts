import type { TextStyle, ViewStyle } from 'react-native'

/** What the lines after a list's last row have in common. */
export const loadMoreLook = {
  content: { height: 60, alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
  text: { marginRight: 5, fontSize: 14, color: '#7884A0' } satisfies TextStyle,
}
