import { Platform, Text as PlatformText, type TextProps, type TextStyle } from 'react-native'

let defaultStyle: TextStyle | undefined

/** From now on every text has this style under its own. */
export function setDefaultTextStyles() {
  defaultStyle = Platform.OS === 'android' ? { fontFamily: 'PingFangSC-Regular' } : {}
}

/** The text of all screens, in the place of the platform's own. */
export const Text = (props: TextProps) => <PlatformText {...withDefaultStyle(props)} />

export const withDefaultStyle = (props: TextProps): TextProps =>
  defaultStyle ? { ...props, style: [defaultStyle, props.style] } : props
