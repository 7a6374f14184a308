import { useLayoutEffect, useRef } from 'react'

const rowHeight = 40

interface WheelViewProps {
  label: string
  entries: readonly string[]
  place: number
  onTurn: (place: number) => void
}

/** A column of which one entry stands in the middle. */
export function WheelView({ label, entries, place, onTurn }: WheelViewProps) {
  const column = useRef<HTMLFieldSetElement>(null)

  // The wheel before it may have brought other entries.
  useLayoutEffect(() => {
    const list = column.current
    if (list && Math.round(list.scrollTop / rowHeight) !== place) list.scrollTop = place * rowHeight
  }, [place])

  return (
    <fieldset
      ref={column}
      className="wheel"
      aria-label={label}
      data-step={rowHeight}
      onScroll={({ currentTarget }) => {
        const now = Math.round(currentTarget.scrollTop / rowHeight)
        if (now !== place && now < entries.length) onTurn(now)
      }}
    >
      {entries.map((text, index) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: the place is what is chosen
          key={index}
          type="button"
          className="wheel-entry"
          aria-pressed={index === place}
          onClick={() => column.current?.scrollTo({ top: index * rowHeight, behavior: 'smooth' })}
        >
          {text}
        </button>
      ))}
    </fieldset>
  )
}
