/*
 * Wraps the browser's text field and reports the size of its content after a render, whenever the
 * height has changed. The same field ref serves the measuring and the caller.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import type { TextInput as Field, TextInputContentSizeChangeEvent, TextInputProps } from 'react-native'
import { TextInput as WebTextInput } from 'react-native-web'

/** Tells how high its text is, as on a device: the browser's never says less than the field's own height. */
function TextInputWithHeight({ ref, onContentSizeChange, ...props }: TextInputProps & { ref?: Ref<Field> }) {
  const field = useRef<Field & HTMLTextAreaElement>(null)
  const told = useRef(-1)
  useImperativeHandle(ref, () => field.current as Field)

  // Runs after every render, as any may change the text. The comparison keeps a handler that sets
  // state from going round for ever; -1 lets even a first height of 0 through.
  useLayoutEffect(() => {
    if (!onContentSizeChange || !field.current) return
    const height = textHeight(field.current)
    if (height === told.current) return
    told.current = height
    const contentSize = { width: field.current.scrollWidth, height }
    onContentSizeChange({ nativeEvent: { contentSize } } as TextInputContentSizeChangeEvent)
  })
  return <WebTextInput {...props} ref={field} />
}

/**
 * scrollHeight is never less than the field's own height: one 100 high with 20 of text says 100.
 * Squeezed to 0 it says 20. Style and scroll position are put back before the browser paints.
 */
function textHeight(field: HTMLTextAreaElement) {
  const { scrollTop } = field
  const style = field.getAttribute('style') ?? ''
  field.setAttribute('style', `${style}; height: 0 !important; min-height: 0 !important`)
  const height = field.scrollHeight
  field.setAttribute('style', style)
  field.scrollTop = scrollTop
  return height
}

export const TextInput = Object.assign(TextInputWithHeight, { State: WebTextInput.State, displayName: 'TextInput' })
