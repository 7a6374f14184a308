let ahead = 0

/** Puts the app's clock ahead. Its timers run on as before. */
export function passTime(milliseconds: number) {
  if (ahead === 0) replaceDate()
  ahead += milliseconds
}

function replaceDate() {
  const real = Date
  const now = () => real.now() + ahead
  globalThis.Date = new Proxy(real, {
    construct: (_, args, target) => Reflect.construct(real, args.length > 0 ? args : [now()], target),
    get: (_, name) => (name === 'now' ? now : Reflect.get(real, name)),
  })
}
