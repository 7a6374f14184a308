// The browser's stand-in for the platform: the web version, and over it what that lacks.
import { Platform as WebPlatform } from 'react-native-web'

export * from 'react-native-web'

/** The host puts its modules in here before the first screen is loaded. */
export const NativeModules: Record<string, object | undefined> = {}

export const Platform = {
  ...WebPlatform,
  OS: 'android',
  select: <T>(choices: { android?: T; native?: T; default?: T }) => choices.android ?? choices.native ?? choices.default,
}
