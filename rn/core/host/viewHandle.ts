import { findNodeHandle } from 'react-native'

/** The native handle of a mounted view, or nothing. Never throws. */
export function viewHandle(view: Parameters<typeof findNodeHandle>[0] | undefined) {
  try {
    return (view && findNodeHandle(view)) || undefined
  } catch {
    return undefined
  }
}
