import { Platform } from 'react-native'
import { isIOS } from '@/core/device/isIOS'

/** Ad servers count devices by what asks them: the page's web view, or else the device as the system describes it. */
export const userAgentHeader = (webviewUserAgent?: string) => ({ 'user-agent': webviewUserAgent || deviceUserAgent() })

interface DeviceFacts {
  osVersion?: string
  Release?: string
  Model?: string
}

function deviceUserAgent() {
  const { osVersion = '', Release = '', Model = '' } = Platform.constants as DeviceFacts
  if (isIOS()) return `Mozilla/5.0 (iPhone; CPU iPhone OS ${osVersion.replaceAll('.', '_')} like Mac OS X)`
  // A model may be named in any alphabet, a header may not.
  return `Dalvik/2.1.0 (Linux; U; Android ${Release}; ${Model})`.replace(/[^ -~]/g, '')
}
