/*
 * Fetches the demo API's paths once and shows them in folds that a search narrows. The fetched
 * families stay whole in state, and the filtered ones are derived on each render. The outer note
 * therefore counts all paths, while the note of each inner fold counts the matches.
 */
import { sumBy } from 'es-toolkit'
import { useEffect, useState } from 'react'
import { Folded } from './Folded'
import { hasWords } from './hasWords'
import { SearchField } from './SearchField'

interface Family {
  name: string
  paths: string[]
}

/** What the demo API answers, by the file that does. */
export function PathList() {
  // Empty until the answer comes, so the list shows its nothing-found line at first.
  const [families, setFamilies] = useState<Family[]>([])
  const [search, setSearch] = useState('')

  useEffect(() => {
    fetch('/api/paths')
      .then(response => response.json())
      .then(setFamilies)
  }, [])

  // The family's name is searched along with each path, so a search for the name alone keeps all
  // of its paths. Families left with none are dropped.
  const found = families
    .map(({ name, paths }) => ({ name, paths: paths.filter(path => hasWords(`${name} ${path}`, search)) }))
    .filter(({ paths }) => paths.length)

  return (
    <Folded title="演示接口" note={`${sumBy(families, ({ paths }) => paths.length)}`}>
      <SearchField label="搜索接口" value={search} onChange={setSearch} />
      {found.map(({ name, paths }) => (
        <Folded key={name} title={name} note={`${paths.length}`} open={search !== ''}>
          {paths.map(path => (
            <code key={path}>{path}</code>
          ))}
        </Folded>
      ))}
      {!found.length && <p className="none">没有找到接口</p>}
    </Folded>
  )
}
