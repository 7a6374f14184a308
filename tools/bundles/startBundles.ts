import { readFile } from 'node:fs/promises'
import { pathToFileURL } from 'node:url'
import { createContext, runInContext } from 'node:vm'
import type { Built } from './buildBundles'
import { type Emit, nativeSide } from './nativeSide'
import { SurfacePage } from './SurfacePage'

type Define = (factory: (...args: unknown[]) => void, id: number, ...rest: unknown[]) => void

interface LoadedBundle {
  name: string
  /** The files whose modules it carries. */
  files: string[]
  /** The screens that it registered. */
  screens: string[]
}

/** Loads the bundles as the device does, and answers the way to their screens. */
export async function startBundles({ bundles, files }: Built, hostModules: (emit: Emit) => object = () => ({})) {
  const scriptURL = String(pathToFileURL(bundles[0]?.script ?? ''))
  const { globals, surfaces, errors, sendEvent, noteListeners, goingOn } = nativeSide(scriptURL, hostModules)
  const device = createContext(globals)
  device.global = device
  // The phone's engine lacks it.
  runInContext('delete Array.prototype.toSorted', device)

  const loaded: LoadedBundle[] = []
  /** The files whose modules have run, in their order. */
  const ran: string[] = []
  let define: Define | undefined
  Object.defineProperty(device, '__d', {
    get: () => define,
    set(original: Define) {
      define = (factory, id, ...rest) => {
        const file = files.get(id) ?? String(id)
        loaded.at(-1)?.files.push(file)
        const run = (...args: unknown[]) => {
          ran.push(file)
          factory(...args)
        }
        original(run, id, ...rest)
      }
    },
  })

  const registered = (): string[] => device.RN$AppRegistry?.getAppKeys() ?? []
  for (const { name, script } of bundles) {
    const bundle: LoadedBundle = { name, files: [], screens: [] }
    const before = registered()
    loaded.push(bundle)
    runInContext(await readFile(script, 'utf8'), device, { filename: script })
    if (errors.length > 0) throw errors[0]
    if (loaded.length === 1) noteListeners()
    bundle.screens = registered().filter(screen => !before.includes(screen) && screen !== 'LogBox')
  }

  return {
    bundles: loaded,
    ran,
    errors,
    goingOn,
    /** The script's global object. */
    device,
    open(name: string, initialProps: object) {
      // The platform takes only such numbers for pages.
      const rootTag = 1 + 10 * (surfaces.size + 1)
      surfaces.set(rootTag, [])
      device.RN$AppRegistry.runApplication(name, { rootTag, initialProps })
      return new SurfacePage(
        () => surfaces.get(rootTag) ?? [],
        sendEvent,
        () => device.RN$stopSurface(rootTag),
      )
    },
  }
}
