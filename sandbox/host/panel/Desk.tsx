/*
 * Lays out the phone and the control panel and joins them through useDesk, which holds the
 * switches and the running phone. Desk itself keeps only what concerns the panel: the chosen
 * section, and whether the drawer is out. The list of screens stays mounted while hidden; the
 * other sections are mounted when chosen and start afresh each time.
 */
import { Activity, useEffect, useRef, useState } from 'react'
import { EventSection } from '../events/EventSection'
import { CopyLink } from './CopyLink'
import { FailureCount } from './FailureCount'
import { Icon } from './Icon'
import { LogSection } from './LogSection'
import { Opener } from './Opener'
import { PhoneFrame } from './PhoneFrame'
import { ScreenSection } from './ScreenSection'
import { StateSection } from './StateSection'
import { shortcuts } from './shortcuts'
import { Tabs } from './Tabs'
import { useDesk } from './useDesk'

/**
 * These names are also the keys of the tabs and the text kept in session storage, so a renamed
 * section can still turn up under its old name in an open session.
 */
type Section = 'screens' | 'state' | 'events' | 'log'

/** Outlives the reload that follows an edit. */
function useSection() {
  // Read once, when the desk mounts. The stored text is taken as a section without a check; the
  // first visit starts at the screens.
  const [section, setSection] = useState(() => (sessionStorage.getItem('section') ?? 'screens') as Section)
  useEffect(() => sessionStorage.setItem('section', section), [section])
  return [section, setSection] as const
}

/** The phone, and the panel beside it. In a narrow window the panel is a drawer over the phone. */
export function Desk() {
  const { switches, phone, loading, frame, keep, change, open } = useDesk()
  const [section, setSection] = useSection()
  const [isDrawn, setIsDrawn] = useState(false)
  // Handed down to the screen section, so that the shortcut can reach the search field there.
  const search = useRef<HTMLInputElement>(null)

  // The initial function of useState runs once per mount, so the listener below and the phone
  // frame share one unchanging handler. That works because the handler touches only state setters
  // and a ref; a prop or state value read in here would stay as it was at the start.
  const [onKey] = useState(() =>
    shortcuts({
      '/'() {
        // The section has to be showing before the field can take the focus, hence the wait for
        // the next frame after both changes.
        setSection('screens')
        setIsDrawn(true)
        // The search may only just come into view.
        requestAnimationFrame(() => search.current?.focus())
      },
      Escape: () => setIsDrawn(false),
    }),
  )
  // Listens on the window of the desk; the phone frame gets the same handler as a prop.
  useEffect(() => {
    addEventListener('keydown', onKey)
    return () => removeEventListener('keydown', onKey)
  }, [onKey])

  // Puts the drawer away after a choice, since in a narrow window it would cover the phone that
  // was just opened.
  const openAndShow = (target: string) => {
    open(target)
    setIsDrawn(false)
  }

  return (
    <>
      <PhoneFrame size={switches.size} loading={loading} frame={frame} onKey={onKey} />
      <Opener onOpen={() => setIsDrawn(true)} />
      {isDrawn && (
        <button type="button" className="backdrop" tabIndex={-1} aria-label="收起" onClick={() => setIsDrawn(false)} />
      )}
      <aside className="panel" aria-label="控制台" data-drawn={isDrawn}>
        <header>
          <h1>栖栖</h1>
          <CopyLink />
          <button type="button" className="plain fold" aria-label="收起" onClick={() => setIsDrawn(false)}>
            <Icon shape="close" />
          </button>
        </header>
        <Tabs
          label="控制台"
          tabs={{ screens: '页面', state: '状态', events: '事件', log: '动静' }}
          badges={{ log: <FailureCount log={phone?.log} /> }}
          value={section}
          onChoose={setSection}
        >
          {/* Whoever comes back finds the list as it was left. */}
          <Activity mode={section === 'screens' ? 'visible' : 'hidden'}>
            <ScreenSection phone={phone} open={switches.open} onOpen={openAndShow} searchRef={search} />
          </Activity>
          {section === 'state' && (
            <StateSection switches={switches} phone={phone} onChange={change} onResize={size => keep({ size })} />
          )}
          {section === 'events' && <EventSection phone={phone} broadcasts={switches.broadcasts} onChange={keep} />}
          {section === 'log' && <LogSection log={phone?.log} />}
        </Tabs>
      </aside>
    </>
  )
}
