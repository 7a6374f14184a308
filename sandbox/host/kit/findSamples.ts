import type { Samples } from '@/components/sample/Samples'

const files = import.meta.glob<{ default: Samples | Samples[] }>('../../../rn/components/**/*.samples.tsx')

const folderOf = (file: string) => file.split('/components/')[1]?.split('/')[0] ?? ''

/** The kit's folders that have samples. */
export const folders = [...new Set(Object.keys(files).map(folderOf))].sort()

export interface FoundSamples extends Samples {
  folder: string
}

/** The samples of a folder, or those of any folder whose names hold the word. */
export async function findSamples(folder: string, word = ''): Promise<FoundSamples[]> {
  const found = await Promise.all(
    Object.entries(files)
      .filter(([file]) => word !== '' || folderOf(file) === folder)
      .map(async ([file, load]) =>
        [(await load()).default].flat().map(samples => ({ ...samples, folder: folderOf(file) })),
      ),
  )
  const wanted = word.toLowerCase()
  return found
    .flat()
    .filter(({ name, alsoCalled = [] }) => [name, ...alsoCalled].some(known => known.toLowerCase().includes(wanted)))
}
