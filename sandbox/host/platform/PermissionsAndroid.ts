const RESULTS = { GRANTED: 'granted', DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' } as const

/** The device's permissions, each under its own name. All are granted. */
const PERMISSIONS = new Proxy<Record<string, string>>({}, { get: (_all, name) => `android.permission.${String(name)}` })

export const PermissionsAndroid = {
  PERMISSIONS,
  RESULTS,
  check: async () => true,
  request: async () => RESULTS.GRANTED,
  requestMultiple: async (names: string[]) => Object.fromEntries(names.map(name => [name, RESULTS.GRANTED])),
}
