/*
 * A tab bar with one panel, in the ARIA tab pattern. The parent owns the chosen key and passes the
 * matching content as children. Only the chosen tab can be reached with the Tab key; the left and
 * right arrows move the choice and the focus together.
 */
import { type KeyboardEvent, type ReactNode, useId } from 'react'

interface Props<Key extends string> {
  label: string
  tabs: Record<Key, string>
  badges: Partial<Record<Key, ReactNode>>
  value: Key
  onChoose: (key: Key) => void
  children: ReactNode
}

export function Tabs<Key extends string>({ label, tabs, badges, value, onChoose, children }: Props<Key>) {
  // Prefixes the ids, so that two tab bars on a page do not clash.
  const id = useId()
  const keys = Object.keys(tabs) as Key[]

  const step = (event: KeyboardEvent<HTMLElement>) => {
    // Any other key gives undefined and is left to the browser.
    const by = { ArrowRight: 1, ArrowLeft: -1 }[event.key]
    if (!by) return
    // Adding the length keeps the index from going below zero: with 3 tabs, left from 0 gives (0 -
    // 1 + 3) % 3 = 2, the last one.
    const at = (keys.indexOf(value) + by + keys.length) % keys.length
    // The index also picks the button to focus, so the tablist may hold nothing but one button per
    // key, in the same order.
    onChoose(keys[at] as Key)
    ;(event.currentTarget.children[at] as HTMLElement).focus()
  }

  return (
    <>
      <div role="tablist" aria-label={label} onKeyDown={step}>
        {keys.map(key => (
          <button
            key={key}
            type="button"
            role="tab"
            id={id + key}
            aria-selected={key === value}
            aria-controls={`${id}panel`}
            tabIndex={key === value ? 0 : -1}
            onClick={() => onChoose(key)}
          >
            {tabs[key]}
            {badges[key]}
          </button>
        ))}
      </div>
      <div role="tabpanel" id={`${id}panel`} aria-labelledby={id + value}>
        {children}
      </div>
    </>
  )
}
