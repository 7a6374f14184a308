/*
 * Draws a dialog of grouped checkboxes, each group with a field for new names. Ticks and new names
 * live in local state, which starts from the list's groups. They leave the dialog only when the
 * second button hands them to `onConfirm`; the first button closes with `onCancel` and passes
 * nothing on.
 */
import { useState } from 'react'
import type { TickList } from '../native/Overlay'
import { host } from './host'

/** Groups of names to tick. A new name is ticked at once. */
export function TickListView({ list }: { list: TickList }) {
  const { title, emptyTip, buttons, onConfirm, onCancel } = list
  // Read from `list` on the first drawing only: a later `list` in the same mounted view would not
  // replace what has been ticked.
  const [groups, setGroups] = useState(list.groups)
  // Also true when there are no groups at all. It only decides whether the tip is shown;
  // confirming with nothing ticked stays possible.
  const isEmpty = !groups.some(({ items }) => items.some(({ isTicked }) => isTicked))

  // Builds a new array and a new group at `at`, while the other groups stay the same objects.
  // `change` must return new items as well and leave the old ones as they are.
  const changeItems = (at: number, change: (items: (typeof groups)[number]['items']) => typeof items) =>
    setGroups(groups.map((group, index) => (index === at ? { ...group, items: change(group.items) } : group)))

  return (
    <div className="dialog tick-list" role="dialog" aria-label={title}>
      <h2 className="dialog-title">{title}</h2>
      {groups.map((group, at) => (
        <fieldset key={group.title} className="tick-group">
          <legend>{group.title}</legend>
          {group.items.map(({ text, isTicked }) => (
            <label key={text} className="tick">
              <input
                type="checkbox"
                checked={isTicked}
                onChange={() =>
                  changeItems(at, items =>
                    items.map(item => (item.text === text ? { text, isTicked: !isTicked } : item)),
                  )
                }
              />
              {text}
            </label>
          ))}
          <form
            onSubmit={event => {
              // Otherwise the browser would send the form and load the page anew.
              event.preventDefault()
              const field = event.currentTarget.elements[0] as HTMLInputElement
              const text = field.value.trim()
              // The text identifies an item within its group, as React key and when ticking, so a
              // second one of the same name would be ticked along with the first. " a " is trimmed
              // to "a" and is dropped if "a" is there.
              if (text && !group.items.some(item => item.text === text))
                changeItems(at, items => [...items, { text, isTicked: true }])
              // Emptied even when nothing was added. After Enter, the submit that follows on blur
              // then finds no text and adds nothing.
              field.value = ''
            }}
          >
            <input
              className="tick-new"
              placeholder="新建分组"
              aria-label={`新建${group.title}`}
              // Whoever goes on to the buttons has written it down as well.
              onBlur={({ currentTarget }) => currentTarget.form?.requestSubmit()}
            />
          </form>
        </fieldset>
      ))}
      {isEmpty && emptyTip && <p className="dialog-text">{emptyTip}</p>}
      <div className="dialog-buttons">
        <button
          type="button"
          className="overlay-button dialog-button"
          onClick={() => host.overlays.close(list, onCancel)}
        >
          {buttons[0]}
        </button>
        <button
          type="button"
          className="overlay-button dialog-button"
          onClick={() => host.overlays.close(list, () => onConfirm(groups))}
        >
          {buttons[1]}
        </button>
      </div>
    </div>
  )
}
