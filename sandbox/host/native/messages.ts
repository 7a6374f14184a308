/*
 * Turns the app's calls for toasts, progress signs, dialogs and option lists into changes of the
 * shared overlays. Nothing here waits: the member's choice comes back later, through the callback
 * stored with each button or option.
 */
import { readJson } from '@/core/host/Json'
import type { MessageMethods } from '@/core/host/methods/MessageMethods'
import type { HostParts } from './HostParts'

export function messageMethods({ overlays }: HostParts): MessageMethods {
  const showDialog = (title: string, message: string, mustAnswer: boolean, ...choices: [string, () => void][]) => {
    // A choice without a text gets no button, so a caller can ask for a dialog with a single one.
    const buttons = choices.filter(([text]) => text).map(([text, onPress]) => ({ text, onPress }))
    overlays.show({ kind: 'dialog', title, message, mustAnswer, buttons })
  }

  return {
    toast: text => overlays.set({ toast: { text } }),
    show_progress_dialog: text => overlays.set({ progress: { text } }),
    dismiss_progress_dialog: () => overlays.set({ progress: undefined }),

    dialog_v5_a: (title, message, _list, flag, left, right, onLeft, onRight) =>
      showDialog(title, message, flag, [left, onLeft], [right, onRight]),
    dialog_v5_c: (message, flag, left, right, onLeft, onRight) =>
      showDialog('', message, flag, [left, onLeft], [right, onRight]),

    show_option_list(_react_id, _title, options, _first, _second, _third, _fourth, answer) {
      const texts = readJson<string[]>(options, [])
      // The answer is the option's position, counted from 0. Unreadable options give an empty
      // sheet.
      overlays.show({ kind: 'sheet', options: texts.map((text, index) => ({ text, onPress: () => answer(index) })) })
    },
  }
}
