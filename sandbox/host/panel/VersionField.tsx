import { useState } from 'react'

/** Takes a dotted version when it is left or entered; anything else goes back to the version in force. */
export function VersionField({ version, onChange }: { version: string; onChange: (version: string) => void }) {
  const [text, setText] = useState(version)

  const take = () => {
    const next = text.trim()
    if (!/^\d+(\.\d+)*$/.test(next)) setText(version)
    else if (next !== version) onChange(next)
  }

  return (
    <label className="choice">
      版本
      <input
        type="text"
        inputMode="decimal"
        value={text}
        onChange={event => setText(event.target.value)}
        onBlur={take}
        onKeyDown={event => {
          if (event.key === 'Enter') take()
          if (event.key === 'Escape') setText(version)
        }}
      />
    </label>
  )
}
