// Loads the app as the device does: the base bundle, then the features. The host's modules must stand ready.
import '@/platform'
import '../ownScreens'

import.meta.glob('../../../rn/*Module.ts', { eager: true })
