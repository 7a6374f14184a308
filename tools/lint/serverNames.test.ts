/*
 * Holds the table in ARCHITECTURE.md against the sources under `rn`: the files that it lists must
 * be just those that carry the marking phrase.
 */
import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { expect, test } from 'vitest'

test('the list of what the server may call otherwise is whole', () => {
  const [, list = ''] = readFileSync('ARCHITECTURE.md', 'utf8').split('## What the server may call otherwise')
  const rows = [...(list.split('\n## ')[0] ?? '').matchAll(/^\| `(\w+)` \| (.*) \|$/gm)]
  // A file `a` in the row `core` becomes `core/a`, in the row `search` `page/search/a`.
  const listed = rows.flatMap(([, room = '', files = '']) =>
    [...files.matchAll(/`([^`]+)`/g)].map(([, file]) => (room === 'core' ? `core/${file}` : `page/${room}/${file}`)),
  )
  const marked = readdirSync('rn', { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .filter(file => /until the server's own/i.test(readFileSync(path.join('rn', file), 'utf8')))
  expect(listed.sort()).toEqual(marked.map(file => file.replace(/\.tsx?$/, '')).sort())
})
