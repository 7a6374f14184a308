import { Linking as WebLinking } from 'react-native-web'
import { askPlatform } from './askPlatform'

/** Another app is another app, also where the browser could open the address itself. */
export const Linking: typeof WebLinking = Object.assign(Object.create(WebLinking), {
  openURL: async (url: string) => askPlatform('IntentAndroid')?.openURL(url),
  getInitialURL: async () => null,
})
