/*
 * Shows one or more wheels in a sheet, where the entries of a wheel may depend on what the wheels
 * before it show. Each render works out the wheels afresh from the turned positions, and
 * confirming hands over both the places and the texts as shown.
 */
import { useState } from 'react'
import type { Picker } from '../native/Overlay'
import { host } from './host'
import { SheetBar } from './SheetBar'
import { WheelView } from './WheelView'

export function PickerView({ picker }: { picker: Picker }) {
  const { title, headings, wheels, confirm, onPick, onClear } = picker
  const [turned, setTurned] = useState(picker.places)

  // A wheel may have become shorter than where it stood.
  const shown: { entries: readonly string[]; place: number; text: string }[] = []
  // Order matters: a wheel function gets the texts of the wheels to its left only, so these must
  // be settled first.
  for (const [index, wheel] of wheels.entries()) {
    const entries = wheel(shown.map(({ text }) => text))
    // Place 30 in a wheel that now has 28 entries becomes 27. An empty wheel gives -1, which is
    // raised to 0, and its text is then an empty string.
    const place = Math.max(0, Math.min(turned[index] ?? 0, entries.length - 1))
    shown.push({ entries, place, text: entries[place] ?? '' })
  }
  // The clamped places, not the raw turned ones, are what a turn builds on and what onPick
  // receives.
  const places = shown.map(({ place }) => place)

  return (
    <div className="sheet" role="dialog" aria-label={title || '请选择'}>
      <SheetBar
        overlay={picker}
        title={title}
        confirm={confirm}
        onConfirm={() =>
          onPick(
            places,
            shown.map(({ text }) => text),
          )
        }
      />
      {headings && (
        <div className="wheel-headings">
          {headings.map(heading => (
            <span key={heading}>{heading}</span>
          ))}
        </div>
      )}
      <div className="wheels">
        {shown.map(({ entries, place }, index) => (
          <WheelView
            // biome-ignore lint/suspicious/noArrayIndexKey: a picker keeps its wheels
            key={index}
            label={headings?.[index] ?? `第 ${index + 1} 列`}
            entries={entries}
            place={place}
            onTurn={now => setTurned(places.with(index, now))}
          />
        ))}
      </div>
      {onClear && (
        <button
          type="button"
          className="overlay-button sheet-cancel"
          onClick={() => host.overlays.close(picker, onClear)}
        >
          清除
        </button>
      )}
    </div>
  )
}
