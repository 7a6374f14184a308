/*
 * Shows a sheet with a search field and the entries that match it. The keyword is the only state,
 * and the list is worked out from it at each render. Tapping an entry closes the sheet and hands
 * its `onPress` to the host.
 */
import { useState } from 'react'
import type { Finder } from '../native/Overlay'
import { host } from './host'
import { SheetBar } from './SheetBar'

export function FinderView({ finder }: { finder: Finder }) {
  const { title, find } = finder
  const [keyword, setKeyword] = useState(finder.keyword)
  // Called at each render and at once with the keyword the finder came with, so `find` must return
  // its array directly, not a promise. Text and note together are an entry's key and shouldn't
  // repeat within one result.
  const found = find(keyword)

  return (
    <div className="sheet sheet-tall" role="dialog" aria-label={title}>
      <SheetBar overlay={finder} title={title} />
      <input
        className="finder-field"
        type="search"
        placeholder={`搜索${title}`}
        aria-label={`搜索${title}`}
        value={keyword}
        onChange={({ target }) => setKeyword(target.value)}
      />
      <div className="finder-list">
        {found.map(({ text, note, picture, onPress }) => (
          <button
            key={`${text} ${note}`}
            type="button"
            className="finder-entry"
            onClick={() => host.overlays.close(finder, onPress)}
          >
            {picture && <img className="finder-picture" src={picture} alt="" draggable={false} />}
            <span className="finder-text">
              {text}
              {note && <small className="finder-note">{note}</small>}
            </span>
          </button>
        ))}
        {found.length === 0 && <p className="sheet-none">没有找到</p>}
      </div>
    </div>
  )
}
