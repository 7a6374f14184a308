import { createHash } from 'node:crypto'
import { existsSync } from 'node:fs'
import { copyFile, mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { getDefaultConfig, mergeConfig } from '@react-native/metro-config'
import { memoize } from 'es-toolkit'
import { type AssetData, type MetroConfig, runMetro } from 'metro'
import { build } from 'metro/private/shared/output/bundle'

const root = path.resolve(import.meta.dirname, '../..')
const pictureFolder = 'drawable-xxhdpi'

export interface Built {
  bundles: { name: string; script: string }[]
  /** The files of all modules by their ids. */
  files: Map<number, string>
}

/**
 * Builds a bundle from each file at the top of `rn/`: scripts and pictures, `platform` first. Tests add one of their own.
 */
export async function buildBundles(into = 'build/bundles', testEntry?: string): Promise<Built> {
  const folder = path.join(root, into)
  const files = new Map<number, string>()
  const idOf = memoize((file: string) => {
    const id = stableId(file)
    files.set(id, path.relative(root, file))
    return id
  })
  // The features leave out what `platform` carries.
  const carried = new Set<string>()
  let base = true

  const metro = await runMetro(
    mergeConfig(getDefaultConfig(root), {
      watchFolders: [root],
      resolver: {
        useWatchman: false,
        resolveRequest: (context, name, platform) =>
          context.resolveRequest(context, name.replace(/^@\//, `${root}/rn/`), platform),
      },
      transformer: {
        unstable_allowRequireContext: true,
        assetPlugins: [path.join(root, 'tools/bundles/pictureScale.cjs')],
      },
      serializer: {
        createModuleIdFactory: () => idOf,
        processModuleFilter: module => (base ? Boolean(carried.add(module.path)) : !carried.has(module.path)),
      },
      cacheStores: ({ FileStore }) => [readOnce(new FileStore({ root: path.join(tmpdir(), 'metro-cache') }))],
      reporter: { update() {} },
    }),
    { watch: false },
  )

  const bundle = async (entry: string) => {
    const options = { entryFile: entry, platform: 'android', dev: false, minify: false }
    const { code, assets = [] } = await build(metro, options, { withAssets: true })
    return { name: path.parse(entry).name, code, assets }
  }

  await mkdir(folder, { recursive: true })
  try {
    const platform = await bundle('rn/platform.ts')
    base = false
    const entries = (await readdir(`${root}/rn`)).filter(file => file.endsWith('Module.ts')).map(file => `rn/${file}`)
    if (testEntry) entries.push(testEntry)
    const features = await Promise.all(entries.map(bundle))

    const built = [platform, ...features]
    await savePictures(
      folder,
      built.flatMap(({ assets }) => assets),
    )
    return { files, bundles: await Promise.all(built.map(each => saveScript(folder, each))) }
  } finally {
    await metro.end()
  }
}

type CacheStore = Extract<MetroConfig['cacheStores'], readonly unknown[]>[number]

/** Each bundle asks again for the modules that all share. */
function readOnce(store: CacheStore): CacheStore {
  const read = new Map<string, ReturnType<typeof store.get>>()
  return {
    name: 'read once',
    get(key) {
      const id = key.toString('hex')
      if (!read.has(id)) read.set(id, store.get(key))
      return read.get(id) ?? null
    },
    set(key, module) {
      read.set(key.toString('hex'), module)
      return store.set(key, module)
    },
    clear() {
      read.clear()
      return store.clear()
    },
  }
}

/** A module has the same id in every bundle, so that one bundle finds what another carries. */
function stableId(file: string) {
  const name = path.relative(root, file).replaceAll('\\', '/')
  return Number.parseInt(createHash('sha1').update(name).digest('hex').slice(0, 12), 16)
}

async function saveScript(folder: string, { name, code }: { name: string; code: string }) {
  const script = path.join(folder, `${name}.js`)
  // The bytecode knows by the script's date whether it is of an older one.
  if (!existsSync(script) || (await readFile(script, 'utf8')) !== code) await writeFile(script, code)
  return { name, script }
}

/** The app looks for a picture beside its bundle, by the name of the folder it came from. */
async function savePictures(folder: string, pictures: AssetData[]) {
  await rm(path.join(folder, pictureFolder), { recursive: true, force: true })
  await mkdir(path.join(folder, pictureFolder))
  for (const { files, httpServerLocation, name, type } of pictures) {
    const file = `${httpServerLocation.replace(/^\/assets\//, '')}/${name}`.toLowerCase().replaceAll('/', '_')
    await copyFile(files[0] as string, path.join(folder, pictureFolder, `${file}.${type}`))
  }
}
