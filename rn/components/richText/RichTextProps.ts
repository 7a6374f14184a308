import { createContext } from 'react'
import type { GestureResponderEvent, ImageStyle, StyleProp, TextProps, TextStyle } from 'react-native'
import type { MarkupNode } from '@/components/richText/markup/MarkupTree'

/** `preventDefault` keeps a node from opening anything. */
export interface NodePressEvent extends GestureResponderEvent {
  /** A node has opened a route or a web page: the card beneath stays shut. */
  navigated?: boolean
  /** The text is cut. */
  showTruncation?: boolean
}

export interface PressReport {
  node: MarkupNode
  name?: string
  /** Where the node leads. */
  navigateUrl?: string
}

/** Words in the place of what has no room. */
export interface TruncationToken {
  text: string
  textColor?: string
}

export interface RichTextProps extends Pick<TextProps, 'ellipsizeMode'> {
  text?: string
  style?: StyleProp<TextStyle>
  /** 0 is no limit. */
  numberOfLines?: number
  truncationToken?: TruncationToken
  /** A press on the token, when it is not one on the text. */
  onPressTruncationToken?: (event: GestureResponderEvent) => void
  /** Any press on the text, after what was pressed has done its own. */
  onPress?: (event: NodePressEvent) => void
  onLongPress?: (event: GestureResponderEvent) => void
  /** A press on a node, before that opens anything. */
  onPressNode?: (event: NodePressEvent, report: PressReport) => void
  /** The page that opens routes, when it is not the one around. */
  react_id?: string
  /** Of member links that bring none. */
  token?: string
  /** The side of emoji, when it is not the font size. */
  emojiSize?: number
  memImageStyle?: StyleProp<ImageStyle>
}

/** What the nodes learn of the text around them. */
export const RichTextContext = createContext<{ fontSize?: number }>({})
