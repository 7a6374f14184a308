import { readFile } from 'node:fs/promises'
import { createContext, runInContext } from 'node:vm'
import type { Built } from './buildBundles'
import { type Emit, nativeSide } from './nativeSide'
import { SurfacePage } from './SurfacePage'

type Define = (factory: (...args: unknown[]) => void, id: number, ...rest: unknown[]) => void

/** Runs the bundles as the device does, and answers the way to their screens. */
export async function startBundles({ bundles, modules }: Built, hostModules: (emit: Emit) => object = () => ({})) {
  const { globals, surfaces, errors, emit, sendEvent } = nativeSide(hostModules)
  const device = createContext(globals)
  device.global = device

  /** The files whose modules have run, in their order. */
  const ran: string[] = []
  let define: Define | undefined
  Object.defineProperty(device, '__d', {
    get: () => define,
    set(original: Define) {
      define = (factory, id, ...rest) => {
        const run = (...args: unknown[]) => {
          ran.push(modules.get(id) ?? String(id))
          factory(...args)
        }
        original(run, id, ...rest)
      }
    },
  })

  for (const { script } of bundles) {
    runInContext(await readFile(script, 'utf8'), device, { filename: script })
    if (errors.length > 0) throw errors[0]
  }

  const registry = device.RN$AppRegistry
  return {
    ran,
    emit,
    errors,
    screens: (registry.getAppKeys() as string[]).filter(name => name !== 'LogBox'),
    open(name: string, initialProps: object) {
      const rootTag = 1 + 10 * (surfaces.size + 1)
      surfaces.set(rootTag, [])
      registry.runApplication(name, { rootTag, initialProps })
      return new SurfacePage(() => surfaces.get(rootTag) ?? [], sendEvent)
    },
  }
}
