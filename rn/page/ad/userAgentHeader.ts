import { Platform } from 'react-native'

/** Ad servers count devices by what asks them: the page's web view, or else the device as the system describes it. */
export const userAgentHeader = (webviewUserAgent?: string) => ({ 'user-agent': webviewUserAgent || deviceUserAgent() })

function deviceUserAgent() {
  const { Release = '', Model = '' } = Platform.constants as { Release?: string; Model?: string }
  // A model may be named in any alphabet, a header may not.
  return `Dalvik/2.1.0 (Linux; U; Android ${Release}; ${Model})`.replace(/[^ -~]/g, '')
}
