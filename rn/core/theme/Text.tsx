import { Text as PlatformText, type TextProps } from 'react-native'
import { isIOS } from '@/core/device/isIOS'

const androidStyle = { fontFamily: 'PingFangSC-Regular' }

// biome-ignore lint/plugin: set once, when the scripts are loaded, and read for each text
let hasDefaultStyle = false

/** From now on every text has the app's font under its own style. iOS has it by itself. */
export function setDefaultTextStyles() {
  hasDefaultStyle = true
}

/** The text of all screens, in the place of the platform's own. */
export const Text = (props: TextProps) => <PlatformText {...withDefaultStyle(props)} />

export const withDefaultStyle = (props: TextProps): TextProps =>
  hasDefaultStyle && !isIOS() ? { ...props, style: [androidStyle, props.style] } : props
