/*
 * Checks the project's lint rules by running the real linter over a small project made for the
 * purpose. `beforeAll` writes the files of `allowed` and `refused` into one folder, lints it once
 * and gathers in `found` which rules spoke against which file; the tests only read that. The
 * allowed files must not turn up there at all, and each refused one must turn up with exactly its
 * one rule. All the files lie in the same project and import one another, so a new or changed file
 * can alter what is found in others.
 */
import { execFile } from 'node:child_process'
import { cp, mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import path from 'node:path'
import { afterAll, beforeAll, expect, test } from 'vitest'

/**
 * Taken from where this file lies, so it does not matter which folder the tests are started in.
 */
const root = path.resolve(import.meta.dirname, '../..')

/** A small project that keeps every rule. */
const allowed = {
  'rn/FeedModule.ts': `import { feed } from '@/page/content/feed'; feed()`,
  'rn/core/host.ts': `export const host = 1`,
  'rn/core/util/texts.ts': `export const cut = (text: string) => text; export const join = cut`,
  'rn/components/kit.ts': `import { host } from '@/core/host'; export const kit = host`,
  'rn/styles/sheet.ts': `import { kit } from '@/components/kit'; export const sheet = kit`,
  'rn/page/content/feed.ts': `import { row } from '@/page/content/list/rows/row'; export const feed = () => row`,
  'rn/page/content/list/list.ts': `import { row } from './rows/row'; export const list = row`,
  'rn/page/content/list/rows/row.ts': `import { sheet } from '@/styles/sheet'; export const row = sheet`,
  'rn/page/search/banner.ts': `import { feed } from '@/page/content/feed'; export const banner = feed`,
  'rn/page/search/shelf.ts': `import { list } from '@/page/content/list/list'; export const shelf = list`,
  'rn/page/search/post.ts': `import { id } from '@/page/record/feed/id'; export const post = id`,
  'rn/page/record/feed/id.ts': `export const id = 1`,
  'rn/page/content/feed/home.ts': `import { id } from '@/page/record/feed/id'; export const home = id`,
  'rn/page/search/Rows.tsx': `import { useEffectEvent } from '@/core/util/useEffectEvent'
    const taps = () => { let count = 0; count += 1; return count }
    const draw = () => null
    const names = [taps()].toReversed()
    export function Rows({ id }: { id: number }) {
      const renderItem = useCallback(() => id, [id])
      const tap = useEffectEvent(() => id)
      return [<List key="1" renderItem={draw} itemProps={names} onPress={() => tap()} />, <List key="2" renderItem={renderItem} />]
    }`,
  'rn/page/search/banner.test.ts': `import { page } from '@test/page'; window.open(page)`,
  'sandbox/desk.ts': `import { host } from '@/core/host'; document.title = String(host)`,
}

/** Each breaks one rule: the file, its text, and the rule. */
const refused: [file: string, text: string, rule: string][] = [
  ['rn/core/a.ts', `import { kit } from '@/components/kit'; export const a = kit`, 'noRestrictedImports'],
  ['rn/core/b.ts', `export const b = () => import('@/page/content/feed')`, 'noRestrictedImports'],
  ['rn/core/c.ts', `import type { sheet } from '@/styles/sheet'; export type c = typeof sheet`, 'noRestrictedImports'],
  ['rn/core/d.ts', `import { desk } from '../../sandbox/desk'; export const d = desk`, 'noRestrictedImports'],
  ['rn/components/a.ts', `import { sheet } from '@/styles/sheet'; export const a = sheet`, 'noRestrictedImports'],
  ['rn/components/b.ts', `import { feed } from '@/page/content/feed'; export const b = feed`, 'noRestrictedImports'],
  ['rn/styles/a.ts', `import { feed } from '@/page/content/feed'; export const a = feed`, 'noRestrictedImports'],
  ['rn/page/search/a.ts', `import { page } from '@test/page'; export const a = page`, 'noRestrictedImports'],
  ['rn/page/search/b.ts', `import { row } from '@/page/content/list/rows/row'; export const b = row`, 'plugin'],
  ['rn/page/search/c.ts', `export const c = () => import('@/page/content/list/rows/row')`, 'plugin'],
  ['rn/page/record/a.ts', `import { home } from '@/page/content/feed/home'; export const a = home`, 'plugin'],
  ['rn/page/post/a.ts', `export const a = () => import('@/page/content/comment/b')`, 'plugin'],
  ['rn/page/ad/a.ts', `import { feed } from '@/page/content/feed'; export const a = feed`, 'plugin'],
  ['rn/page/content/comment/b.ts', `import { home } from '@/page/content/feed/home'; export const b = home`, 'plugin'],
  ['rn/page/content/feed/a.ts', `import { row } from '@/page/content/list/rows/row'; export const a = row`, 'plugin'],
  ['rn/page/search/d.ts', `import { e } from '@/page/search/e'; export const d = () => e`, 'noImportCycles'],
  ['rn/page/search/e.ts', `import { d } from '@/page/search/d'; export const e = () => d`, 'noImportCycles'],
  ['rn/page/search/f.ts', `export * from './banner'; export const f = 1`, 'noBarrelFile'],
  ['rn/page/search/Misnamed.ts', `export const Other = 1`, 'useFilenamingConvention'],
  ['rn/page/search/h.ts', `export const h = () => document.title`, 'noRestrictedGlobals'],
  ['rn/page/search/i.ts', `export const i = () => window.innerWidth`, 'noRestrictedGlobals'],
  ['rn/page/search/j.ts', `export const j = () => localStorage.length`, 'noRestrictedGlobals'],
  ['rn/page/search/k.ts', `export const k = () => structuredClone({})`, 'noRestrictedGlobals'],
  ['rn/page/search/l.ts', `export const l = (list?: string[]) => list\n  ?.toSorted()`, 'plugin'],
  ['rn/page/search/m.ts', `let m = 0; export const next = () => m++`, 'plugin'],
  ['rn/page/search/n.ts', `export let n = 0; export const next = () => n++`, 'plugin'],
  ['rn/page/search/O.tsx', `export const O = () => <List renderItem={({ item }) => item} />`, 'plugin'],
  ['rn/page/search/P.tsx', `export const P = () => <List itemProps={{ isOpen: true }} />`, 'plugin'],
  [
    'rn/page/search/Q.tsx',
    `export function Q() { const keyExtractor = (row: string) => row; return keyExtractor }`,
    'plugin',
  ],
  ['rn/page/search/r.ts', `import { useEffectEvent } from 'react'; export const r = useEffectEvent`, 'plugin'],
  ['rn/page/search/y.ts', `import { lazy } from 'react'; export const y = lazy`, 'plugin'],
  ['rn/page/search/s.ts', `export const s = () => Platform.OS === 'web'`, 'plugin'],
  ['rn/page/search/v.ts', `export const v = isIOS() ? 1 : 2`, 'plugin'],
  ['rn/page/search/t.ts', `export const t = async () => (await networkModule()).configure({})`, 'plugin'],
  ['rn/page/search/w.ts', `export const w = (page: Page) => page.req.query?.id`, 'plugin'],
  ['rn/page/search/x.ts', `export const x = ({ req }: Page) => asked({ ...req?.query })`, 'plugin'],
  ['sandbox/u.ts', `export const u = import.meta.glob<object>('./*.ts')`, 'plugin'],
]

/** The rules that refused a file of the project. */
const found: Record<string, string[]> = {}
/**
 * Set by `beforeAll`; the linter runs in it, and `afterAll` removes it.
 */
let folder: string

// One run of the linter serves all the tests. It has to see the files together: `d.ts` and `e.ts`
// in the search folder, for instance, make an import cycle only as a pair.
beforeAll(async () => {
  // mkdtemp makes only the last folder of its path, so `build` must exist before it, and it may
  // not in a fresh checkout.
  await mkdir(`${root}/build`, { recursive: true })
  // Random letters are added to the name, so two runs at the same time do not write into each
  // other's project.
  folder = await mkdtemp(`${root}/build/lint-`)
  // The configuration is copied to the same relative places, so its paths hold in the small
  // project as they do in the real one. `recursive` is there for `tools/lint`, which is a folder.
  for (const name of ['.gitignore', 'biome.json', 'package.json', 'tsconfig.json', 'tools/lint']) {
    await cp(`${root}/${name}`, `${folder}/${name}`, { recursive: true })
  }
  // Pairs from `allowed` and triples from `refused` go through the same loop, which leaves the
  // rule aside. The refused come last, so one with the path of an allowed file would overwrite it;
  // paths must differ between the two.
  for (const [file, text] of [...Object.entries(allowed), ...refused]) {
    await mkdir(path.dirname(`${folder}/${file}`), { recursive: true })
    await writeFile(`${folder}/${file}`, text)
  }

  const { diagnostics } = await lint()
  for (const { category, location } of diagnostics) {
    // Only the last part of a category counts: `lint/performance/noBarrelFile` becomes
    // `noBarrelFile`. Repeats are kept, so a rule that speaks twice against a file gives two
    // entries.
    found[location.path] = [...(found[location.path] ?? []), category.split('/').at(-1) ?? '']
  }
})

afterAll(() => rm(folder, { recursive: true }))

test('the linter lets pass what keeps the rules', () => {
  // Compares names rather than a count, so a failure shows which files were refused.
  expect(Object.keys(found).filter(file => file in allowed)).toEqual([])
})

// `test.for` hands over the whole row as one argument, hence the destructuring; the title takes
// the file and the text from it.
test.for(refused)('the linter refuses %s: %s', ([file, , rule]) => {
  // The list must match as a whole. A file that nothing refused is undefined here and fails, and
  // so does one that breaks a second rule by accident, which keeps every example down to a single
  // rule.
  expect(found[file]).toEqual([rule])
})

const lint = () =>
  new Promise<{ diagnostics: { category: string; location: { path: string } }[] }>(resolve => {
    // Without `none` Biome stops reporting after 20 diagnostics, which is fewer than there are
    // refused files, and the rest would seem to pass.
    const options = ['lint', '--reporter=json', '--max-diagnostics=none', 'rn', 'sandbox']
    // The linter ends with an error code whenever it refuses something, which is what is wanted
    // here, so the error is passed over and the output decides. The program comes from the real
    // project, as the small one has no packages.
    execFile(`${root}/node_modules/.bin/biome`, options, { cwd: folder }, (_error, output) =>
      resolve(JSON.parse(output)),
    )
  })
