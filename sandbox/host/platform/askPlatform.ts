import type { platformModules } from '../native/platformModules'
import { NativeModules } from './NativeModules'

type PlatformModules = ReturnType<typeof platformModules>

/** One of the platform's own modules. A test without a host has none. */
export const askPlatform = <Name extends keyof PlatformModules>(name: Name) =>
  NativeModules[name] as PlatformModules[Name] | undefined
