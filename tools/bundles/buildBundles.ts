import { execFile } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync } from 'node:fs'
import { copyFile, mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import path from 'node:path'
import { promisify } from 'node:util'
import { getDefaultConfig, mergeConfig } from '@react-native/metro-config'
import { type AssetData, runMetro } from 'metro'
import { build } from 'metro/private/shared/output/bundle'

const root = path.resolve(import.meta.dirname, '../..')
const pictureFolder = 'drawable-xxhdpi'

export interface Built {
  bundles: { name: string; script: string; bytecode: string }[]
  /** The files of all modules by their ids. */
  files: Map<number, string>
}

/**
 * Builds a bundle from each file at the top of `rn/`: scripts, bytecode and pictures, `platform` first. Tests add one
 * of their own.
 */
export async function buildBundles(folder = path.join(root, 'build/bundles'), testEntry?: string): Promise<Built> {
  const files = new Map<number, string>()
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
        createModuleIdFactory: () => file => {
          const id = stableId(file)
          files.set(id, path.relative(root, file))
          return id
        },
        processModuleFilter: module => (base ? Boolean(carried.add(module.path)) : !carried.has(module.path)),
      },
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

/** A module has the same id in every bundle, so that one bundle finds what another carries. */
function stableId(file: string) {
  const name = path.relative(root, file).replaceAll('\\', '/')
  return Number.parseInt(createHash('sha1').update(name).digest('hex').slice(0, 12), 16)
}

/** Writes the script and its bytecode. The app loads the bytecode; it is slow to make, so only when the script changed. */
async function saveScript(folder: string, { name, code }: { name: string; code: string }) {
  const script = path.join(folder, `${name}.js`)
  const bytecode = path.join(folder, `${name}.hbc`)
  if (!existsSync(bytecode) || (await readFile(script, 'utf8')) !== code) {
    await rm(bytecode, { force: true })
    await writeFile(script, code)
    await promisify(execFile)(hermesc(), ['-emit-binary', '-O', '-w', '-out', bytecode, script])
  }
  return { name, script, bytecode }
}

function hermesc() {
  const folders: Partial<Record<NodeJS.Platform, string>> = { darwin: 'osx-bin', win32: 'win64-bin' }
  const compiler = path.dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json'))
  return path.join(compiler, 'hermesc', folders[process.platform] ?? 'linux64-bin', 'hermesc')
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
