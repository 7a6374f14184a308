// Loads the app as the device does: the host's modules stand ready, then the base bundle, then the features.
import './host'
import '@/platform'

import.meta.glob('../../../rn/*Module.ts', { eager: true })
