/*
 * Lets one search the host's methods and take some away. The parent owns the list of those taken
 * away; a checkbox only asks for a new one through onChange, and just the search text is kept
 * here.
 */
import { useState } from 'react'
import { Folded } from './Folded'
import { SearchField } from './SearchField'

interface Props {
  methods: string[]
  without: string[]
  /**
   * Gets the whole new list, not the one name that changed.
   */
  onChange: (without: string[]) => void
}

/** What the host lends. One that is unchecked is taken away. */
export function MethodList({ methods, without, onChange }: Props) {
  const [search, setSearch] = useState('')
  // A link can name one that this host never had.
  const all = [...new Set([...methods, ...without])].sort((a, b) => a.localeCompare(b))
  // Case and outer blanks are ignored, but inner blanks count, as the search is matched as one
  // piece.
  const found = all.filter(name => name.toLowerCase().includes(search.trim().toLowerCase()))

  return (
    <Folded title="宿主方法" note={without.length ? `拿走 ${without.length}，共 ${all.length}` : `${all.length}`}>
      <SearchField label="搜索方法" value={search} onChange={setSearch} />
      {found.map(name => (
        <label key={name}>
          <input
            type="checkbox"
            checked={!without.includes(name)}
            onChange={event =>
              onChange(event.target.checked ? without.filter(other => other !== name) : [...without, name])
            }
          />
          {name}
        </label>
      ))}
      {!found.length && <p className="none">没有找到方法</p>}
    </Folded>
  )
}
