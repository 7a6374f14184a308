import { createApi } from '../../sandbox/api/api'
import { HostLog } from '../../sandbox/host/HostLog'
import { createHost, type Host } from '../../sandbox/host/native/createHost'
import { defaults } from '../../sandbox/host/Switches'
import type { Built } from './buildBundles'
import { startBundles } from './startBundles'

/** The app from its bundles, on the development host. */
export async function startApp(built: Built) {
  const kept = new Map<string, string>()
  const storage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, text: string) => kept.set(key, text),
    removeItem: (key: string) => kept.delete(key),
  }
  const log = new HostLog()
  let host = {} as Host
  const app = await startBundles(built, emit => {
    host = createHost({ request: createApi().request, storage, switches: defaults, log, emit })
    // It takes a browser to draw one.
    Object.assign(host.modules.KeltoNative ?? {}, {
      generateQrCode: (_text: string, _: string, answer: (picture: string) => void) => answer(''),
    })
    return host.modules
  })
  // The platform's own needs a native module.
  Object.assign(app.device, { fetch: host.fetch, Headers })
  /** Draws the page that the host has in front. */
  const drawFront = () => {
    const { target = '', req, react_id } = host.pages.front ?? {}
    return app.open(target, { auth_info: host.member, req, react_id })
  }
  const open = (target: string) => {
    host.open(target)
    return drawFront()
  }
  return { ...app, log, host, drawFront, open }
}
