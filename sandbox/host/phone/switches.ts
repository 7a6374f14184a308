import { Platform } from '../platform/Platform'
import { readSwitches } from '../Switches'

export const switches = readSwitches(location.search)

// Before the app's first module: it measures the phone.
Platform.OS = switches.platform
Platform.Brand = switches.brand
Platform.appVersion = switches.version
document.documentElement.dataset.platform = switches.platform
document.documentElement.dataset.keyboard = Platform.isKeyboardOverPages ? 'over' : 'below'
