import type { Samples } from '@/components/sample/Samples'

const files = import.meta.glob('../../../rn/**/*.samples.tsx') as Record<
  string,
  () => Promise<{ default: Samples | Samples[] }>
>

/** `button` for what lies in `rn/components/button`, `page/content/feed/cards` outside of the kit. */
const folderOf = (file: string) => file.replace(/^.*?\/rn\/(components\/)?/, '').replace(/\/[^/]+$/, '')

/** One for all that lies deeper: `page/content/feed`. */
const featureOf = (folder: string) => folder.split('/').slice(0, 3).join('/')

/** The folders of the kit that have samples, and then the features of the pages. */
export const folders = [...new Set(Object.keys(files).map(file => featureOf(folderOf(file))))].sort(
  (a, b) => Number(a.includes('/')) - Number(b.includes('/')) || a.localeCompare(b),
)

/** What lies deeper belongs to a feature, but not to a folder of the kit: its `page` would hold all pages. */
const isIn = (folder: string, file: string) =>
  folderOf(file) === folder || (folder.includes('/') && folderOf(file).startsWith(`${folder}/`))

export interface FoundSamples extends Samples {
  folder: string
}

/** The samples in a folder, or those of any folder whose names hold the word. */
export async function findSamples(folder: string, word = ''): Promise<FoundSamples[]> {
  const found = await Promise.all(
    Object.entries(files)
      .filter(([file]) => word !== '' || isIn(folder, file))
      .map(async ([file, load]) =>
        [(await load()).default].flat().map(samples => ({ ...samples, folder: folderOf(file) })),
      ),
  )
  const wanted = word.toLowerCase()
  return found
    .flat()
    .filter(({ name, alsoCalled = [] }) => [name, ...alsoCalled].some(known => known.toLowerCase().includes(wanted)))
}
