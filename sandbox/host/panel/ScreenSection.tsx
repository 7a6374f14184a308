import { type Ref, useState } from 'react'
import type { PhoneControl } from '../PhoneControl'
import { Choice } from './Choice'
import { findScreens } from './findScreens'
import { RouteField } from './RouteField'
import { isFront, ScreenArea } from './ScreenArea'
import { SearchField } from './SearchField'
import { samples } from './screens'

interface Props {
  phone?: PhoneControl
  /** The page in front. */
  open: string
  onOpen: (target: string) => void
  searchRef: Ref<HTMLInputElement>
}

/** The screens of one area, or what a search finds in all of them. */
export function ScreenSection({ phone, open, onOpen, searchRef }: Props) {
  const [search, setSearch] = useState('')
  const areas = findScreens(phone?.screens ?? [], samples, search)
  const first = areas[0]?.screens[0]

  // The area of the page in front, until another is chosen; a page of a further one takes the list along.
  const front = areas.find(({ screens }) => screens.some(screen => isFront(screen, open)))?.area ?? areas[0]?.area
  const [choice, setChoice] = useState({ area: front, front })
  const area = choice.front === front ? choice.area : front

  return (
    <>
      <div className="tools screen-tools">
        <SearchField
          ref={searchRef}
          label="搜索页面"
          shortcut="/"
          value={search}
          onChange={setSearch}
          onEnter={() => first && onOpen(first.states[0].target)}
        />
        <RouteField key={open} open={open} onOpen={onOpen} onBack={phone?.back} />
        {!search && area && (
          <Choice
            label="领域"
            columns={4}
            choices={Object.fromEntries(areas.map(({ area }) => [area, area]))}
            value={area}
            onChoose={area => setChoice({ area, front })}
          />
        )}
      </div>
      <div className="scroll">
        {areas
          .filter(other => search || other.area === area)
          .map(({ area, screens }) => (
            <ScreenArea key={area} title={area} screens={screens} open={open} onOpen={onOpen} />
          ))}
        {!first && <p className="none">{phone ? '没有找到页面' : '手机正在启动'}</p>}
      </div>
    </>
  )
}
