import type { Emit } from './PageStack'

/** Tells every open page something, as the native application itself does. */
export const broadcast = (emit: Emit, action: string, data: object) =>
  emit('action.to.webview', { data: JSON.stringify({ action, data: JSON.stringify(data) }) })
