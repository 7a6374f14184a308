/*
 * Shows the sheet in which a post or comment is written. Text, tick, chosen name and pictures live
 * here as state and reach the caller together through `onSend` when the bar's button confirms.
 * Only the text is also reported on the way, through `onWrite`. What the editor doesn't offer,
 * such as a quote or a link, isn't drawn.
 */
import { useState } from 'react'
import type { Editor } from '../native/Overlay'
import { EditorPictures } from './EditorPictures'
import { host } from './host'
import { SheetBar } from './SheetBar'

export function EditorView({ editor }: { editor: Editor }) {
  const { title, quote, hint, button, least, most, tick, names = [], link, pickPictures, onWrite, onSend } = editor
  // The editor's text, like its tick below, is only the starting value: a later change of the prop
  // doesn't replace what was written.
  const [text, setText] = useState(editor.text)
  const [isTicked, setIsTicked] = useState(tick?.isTicked ?? false)
  // An index into `names`, not the name itself. It stays 0 where the choice isn't drawn, with one
  // name or none.
  const [name, setName] = useState(0)
  const [pictures, setPictures] = useState<string[]>([])
  // Counted without outer blanks, as it is sent: with `least` at 1, a text of spaces counts 0 and
  // can't be confirmed. These are UTF-16 units, so many emoji count as 2.
  const length = text.trim().length

  return (
    <div className="sheet" role="dialog" aria-label={title || button}>
      <SheetBar
        overlay={editor}
        title={title}
        confirm={button}
        disabled={length < least || length > most}
        onConfirm={() => onSend(text.trim(), { isTicked, name, pictures })}
      />
      {quote && <blockquote className="editor-quote">{quote}</blockquote>}
      <textarea
        className="editor-field"
        placeholder={hint}
        aria-label={title || button}
        value={text}
        // biome-ignore lint/a11y/noAutofocus: whoever opens it wants to write
        autoFocus
        onChange={({ target }) => {
          setText(target.value)
          // Gets the text as typed, outer blanks included, unlike `onSend`.
          onWrite?.(target.value)
        }}
      />
      {pickPictures && <EditorPictures urls={pictures} pick={pickPictures} onChange={setPictures} />}
      <div className="editor-foot">
        {names.length > 1 && (
          <select
            className="editor-name"
            aria-label="发布身份"
            value={name}
            onChange={({ target }) => setName(Number(target.value))}
          >
            {names.map((text, index) => (
              <option key={text} value={index}>
                {text}
              </option>
            ))}
          </select>
        )}
        {link && (
          <button
            type="button"
            className="editor-link"
            onClick={() => {
              // Closed without a callback, so following the link passes on neither `onCancel` nor
              // `onSend`.
              host.overlays.close(editor)
              host.open(link.target)
            }}
          >
            {link.text}
          </button>
        )}
        {tick && (
          <label className="tick">
            <input type="checkbox" checked={isTicked} onChange={({ target }) => setIsTicked(target.checked)} />
            {tick.text}
          </label>
        )}
        <span className="editor-count" data-over={length > most}>
          {length} / {most}
        </span>
      </div>
    </div>
  )
}
