import { type Ref, useState } from 'react'
import type { PhoneControl } from '../PhoneControl'
import { findScreens } from './findScreens'
import { RouteField } from './RouteField'
import { SearchField } from './SearchField'
import { samples } from './screens'

interface Props {
  phone?: PhoneControl
  /** The page in front. */
  open: string
  onOpen: (target: string) => void
  searchRef: Ref<HTMLInputElement>
}

export function ScreenSection({ phone, open, onOpen, searchRef }: Props) {
  const [search, setSearch] = useState('')
  const areas = findScreens(phone?.screens ?? [], samples, search)
  const [front] = open.split('?')
  const first = areas[0]?.screens[0]

  return (
    <>
      <div className="tools">
        <SearchField
          ref={searchRef}
          label="搜索页面"
          shortcut="/"
          value={search}
          onChange={setSearch}
          onEnter={() => first && onOpen(first.target)}
        />
        <RouteField key={open} open={open} onOpen={onOpen} onBack={phone?.back} />
      </div>
      <div className="scroll">
        {areas.map(({ area, screens }) => (
          <section key={area} aria-label={area}>
            <h2>
              {area}
              <small>{screens.length}</small>
            </h2>
            {screens.map(({ name, target }) => (
              <button
                key={name}
                type="button"
                className="screen"
                aria-current={target === open || name === front || undefined}
                onClick={() => onOpen(target)}
              >
                {name}
                {target !== name && <small>{target.replace(`${name}?`, '')}</small>}
              </button>
            ))}
          </section>
        ))}
        {!first && <p className="none">{phone ? '没有找到页面' : '手机正在启动'}</p>}
      </div>
    </>
  )
}
