/** Raises a device event in the app. */
export type Emit = (name: string, event: object) => void

/** Tells every open page something, as the native application itself does. */
export const broadcast = (emit: Emit, action: string, data: object) =>
  emit('action.to.webview', { data: JSON.stringify({ action, from: 'native', data: JSON.stringify(data) }) })
