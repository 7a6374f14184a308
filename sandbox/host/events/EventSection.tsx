/*
 * Lets a user choose or write an event, edit its payload and raise it on the phone. Choosing a
 * known event fills both fields, and the payload is read from the text again at each render, which
 * decides whether it can be sent. The form also sets how broadcasts travel between pages, and can
 * leave the app for an hour.
 */
import { useState } from 'react'
import type { PhoneControl } from '../PhoneControl'
import { Choice } from '../panel/Choice'
import { type Switches, travels } from '../Switches'
import { hostEvents } from './hostEvents'

interface Props {
  /**
   * May be absent. Events can then still be searched and edited, but the buttons that send and
   * leave are disabled.
   */
  phone?: PhoneControl
  broadcasts: Switches['broadcasts']
  /**
   * Gets only the switches that changed, not the whole set.
   */
  onChange: (changes: Partial<Switches>) => void
}

/** What the text holds, if that is a record. */
function readRecord(text: string): object | undefined {
  try {
    // An empty field counts as an empty record, so an event without data can be sent. Broken JSON
    // throws and ends as undefined, as do `null`, numbers and plain texts.
    const value = JSON.parse(text || '{}')
    return value && typeof value === 'object' ? value : undefined
  } catch {}
}

/** Raises any event that the host could, and decides how well broadcasts travel. */
export function EventSection({ phone, broadcasts, onChange }: Props) {
  const [name, setName] = useState('')
  const [text, setText] = useState('')
  const payload = readRecord(text)

  // The sample is made for the page in front at this moment. Its text stays as it is when another
  // page comes to the front later.
  const choose = (name: string) => {
    setName(name)
    setText(JSON.stringify(hostEvents[name]?.sample(phone?.frontId() ?? ''), null, 2))
  }
  // A name that is complete hides no other.
  const search = name in hostEvents ? '' : name.trim().toLowerCase()
  // Name and title are searched together, in lower case: `badge` finds `push.badge.change` and
  // `update.badge.callback`. An empty search finds every event.
  const found = Object.entries(hostEvents).filter(([name, { title }]) =>
    `${name} ${title}`.toLowerCase().includes(search),
  )

  return (
    <div className="scroll">
      <form
        className="event"
        onSubmit={event => {
          // Without this the browser would submit the form itself and load the page anew.
          event.preventDefault()
          if (payload) phone?.raise(name.trim(), payload)
        }}
      >
        <label className="field">
          <input
            aria-label="事件"
            placeholder="事件名，可以选也可以写"
            autoComplete="off"
            spellCheck={false}
            value={name}
            onChange={event => setName(event.target.value)}
            onFocus={event => event.target.select()}
          />
        </label>
        <textarea
          aria-label="数据"
          aria-invalid={!payload}
          placeholder="{}"
          spellCheck={false}
          value={text}
          onChange={event => setText(event.target.value)}
        />
        <button type="submit" disabled={!phone || !name.trim() || !payload}>
          {payload ? '发送事件' : '数据不是 JSON 记录'}
        </button>
        <Choice
          label="页面之间的广播"
          choices={travels}
          columns={4}
          value={broadcasts}
          onChoose={broadcasts => {
            // The running phone is told directly, and the owner of the switches through
            // `onChange`, which is called even without a phone.
            phone?.setBroadcasts(broadcasts)
            onChange({ broadcasts })
          }}
        />
        <button type="button" disabled={!phone} onClick={phone?.leaveForAnHour}>
          离开应用一小时
        </button>
      </form>
      <section aria-label="已知事件">
        <h2>
          已知事件
          <small>{found.length}</small>
        </h2>
        {found.map(([known, { title }]) => (
          <button
            key={known}
            type="button"
            className="screen"
            aria-current={known === name || undefined}
            onClick={() => choose(known)}
          >
            {title}
            <small>{known}</small>
          </button>
        ))}
        {found.length === 0 && <p className="none">没有这个名称，也可以发送</p>}
      </section>
    </div>
  )
}
