type NativeModule = Record<string, unknown>

/** The host puts its modules in here before the first screen is loaded. */
export const NativeModules: Record<string, NativeModule | undefined> = {}

export const TurboModuleRegistry = {
  get: (name: string) => NativeModules[name] ?? null,
  getEnforcing(name: string) {
    const found = NativeModules[name]
    if (!found) throw new Error(`The host has no native module ${name}`)
    return found
  },
}
