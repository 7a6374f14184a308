import type { StyleProp, ViewStyle } from 'react-native'

export interface ContactRecLineProps {
  text?: string
  /** The larger look. */
  header?: boolean
  style?: StyleProp<ViewStyle>
  sid?: string
}

/** A line among people that says who follows. */
export const ContactRecLine = (_props: ContactRecLineProps) => null
