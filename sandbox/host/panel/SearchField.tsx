/*
 * A controlled search box: the parent holds the text, and each change goes up through onChange.
 * The shortcut hint is drawn only while the box is empty.
 */
import type { Ref } from 'react'
import { Icon } from './Icon'

interface Props {
  label: string
  value: string
  onChange: (value: string) => void
  onEnter?: () => void
  /** The key that brings one here. */
  shortcut?: string
  ref?: Ref<HTMLInputElement>
}

/** Escape clears it, and leaves it when it is clear. */
export const SearchField = ({ label, value, onChange, onEnter, shortcut, ref }: Props) => (
  <div className="field">
    <Icon shape="search" />
    <input
      ref={ref}
      type="text"
      enterKeyHint="search"
      aria-label={label}
      placeholder={label}
      value={value}
      onChange={event => onChange(event.target.value)}
      onKeyDown={event => {
        if (event.key === 'Enter') onEnter?.()
        if (event.key !== 'Escape') return
        // Keeps Escape from reaching handlers further up, which would otherwise act on the same
        // press.
        event.stopPropagation()
        // With text in the box the first Escape empties it and keeps the focus; the second one
        // leaves.
        if (value) onChange('')
        else event.currentTarget.blur()
      }}
    />
    {shortcut && !value && <kbd>{shortcut}</kbd>}
  </div>
)
