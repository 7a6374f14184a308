/*
 * Shows the toasts, progress notes, dialogs and option lists that a page asks for, by way of the
 * shared overlays. The two dialog calls with separate arguments meet in one helper, while the call
 * with a JSON record builds its own buttons. A press runs the callback paired with that button,
 * and an option list answers with a position.
 */
import { readJson } from '@/core/host/Json'
import type { HostDialog, MessageMethods } from '@/core/host/methods/MessageMethods'
import type { HostParts } from '../HostParts'

export function messageMethods({ overlays }: HostParts): MessageMethods {
  const showDialog = (title: string, message: string, cancelable: boolean, ...choices: [string, () => void][]) => {
    // Text and handler are filtered as a pair, so with an empty left text the single button drawn
    // still runs `onRight`.
    const named = choices.filter(([text]) => text)
    // Without any words the first is still the way on.
    const drawn = named.length > 0 ? named : choices.slice(0, 1)
    const buttons = drawn.map(([text, onPress]) => ({ text, onPress }))
    overlays.show({ kind: 'dialog', title, message, mustAnswer: !cancelable, buttons })
  }

  return {
    toast: text => overlays.set({ toast: { text } }),
    toast_v5: text => overlays.set({ toast: { text } }),
    show_progress_dialog: text => overlays.set({ progress: { text } }),
    dismiss_progress_dialog: () => overlays.set({ progress: undefined }),

    dialog_v5(text, onFirst, onSecond) {
      const { title = '', sub_title = '', image_url, show_close, ...dialog } = readJson<Partial<HostDialog>>(text, {})
      // `??` makes a missing or null text '', and the filter below then drops that button together
      // with its handler.
      const buttons = [
        { text: dialog.button1_text ?? '', look: dialog.button1_style, onPress: onFirst },
        { text: dialog.button2_text ?? '', look: dialog.button2_style, onPress: onSecond },
      ]
      overlays.show({
        kind: 'dialog',
        title,
        message: sub_title,
        picture: image_url ?? undefined,
        hasCloseMark: show_close,
        buttons: buttons.filter(button => button.text),
      })
    },
    dialog_v5_a: (title, message, _list, cancelable, left, right, onLeft, onRight) =>
      showDialog(title, message, cancelable, [left, onLeft], [right, onRight]),
    dialog_v5_c: (message, cancelable, left, right, onLeft, onRight) =>
      showDialog('', message, cancelable, [left, onLeft], [right, onRight]),

    show_option_list(_react_id, _title, options, _first, _second, _third, _fourth, answer) {
      const texts = readJson<string[]>(options, [])
      // The page gets the zero-based position, so two options with the same words stay distinct:
      // the third one answers 2.
      overlays.show({ kind: 'sheet', options: texts.map((text, index) => ({ text, onPress: () => answer(index) })) })
    },
  }
}
