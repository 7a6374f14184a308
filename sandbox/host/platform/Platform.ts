import { Platform as WebPlatform } from 'react-native-web'
import { gte } from '@/core/version/gte'

type System = 'android' | 'ios'
type Choices<T> = Partial<Record<System | 'native' | 'default', T>>

const constants = {
  android: { Release: '13', Model: 'development' },
  ios: { osVersion: '17.0', systemName: 'iOS', interfaceIdiom: 'phone' },
}

/** The system of the phone that is played: the host says which, before the app asks. */
export const Platform = {
  ...WebPlatform,
  OS: 'android' as System,
  isPad: false,
  /** Who has made the phone. */
  Brand: 'Qingshan',
  appVersion: '6.8.0',
  /** Newer apps for Android make their window smaller instead. */
  get isKeyboardOverPages(): boolean {
    return this.OS === 'ios' || !gte(this.appVersion, '6.2.0')
  },
  get constants(): object {
    return { ...WebPlatform.constants, ...constants[this.OS], ...(this.OS === 'android' && { Brand: this.Brand }) }
  },
  select<T>(choices: Choices<T>) {
    const chosen = ([this.OS, 'native', 'default'] as const).find(name => name in choices)
    return chosen && choices[chosen]
  },
}
