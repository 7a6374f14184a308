/*
 * Types the host's short notices, progress display, dialogs and option list. Dialogs answer
 * through one callback for each of two buttons, while the option list answers with an index
 * through a single callback.
 */
import type { Json } from '@/core/host/Json'

export interface HostDialog {
  dialog_type: 'dialog_a'
  title: string
  sub_title: string
  button1_text: string
  /** A name of the kit's buttons, such as "button_xl_block_black_round". */
  button1_style?: string | null
  /**
   * May be left out or null, unlike the first button's text; `dialog_v5` takes a second callback
   * all the same.
   */
  button2_text?: string | null
  button2_style?: string | null
  image_url?: string | null
  show_close?: boolean
}

export interface MessageMethods {
  toast: (text: string) => void
  toast_v5: (text: string, duration: string, first: '', second: '', third: '') => void
  show_progress_dialog: (text: string) => void
  dismiss_progress_dialog: () => void
  /**
   * JSON text cannot carry functions, so the callbacks are arguments of their own.
   */
  dialog_v5: (dialog: Json<HostDialog>, onFirst: () => void, onSecond: () => void) => void
  /**
   * Arguments go by position: `left` and `right` are both strings, so swapping them still
   * compiles.
   */
  dialog_v5_a: (
    title: string,
    message: string,
    list: Json<unknown[]> | '',
    cancelable: boolean,
    left: string,
    right: string,
    onLeft: () => void,
    onRight: () => void,
  ) => void
  dialog_v5_c: (
    message: string,
    cancelable: boolean,
    left: string,
    right: string,
    onLeft: () => void,
    onRight: () => void,
  ) => void
  /** What the host makes of the four values before the answer is its own. */
  show_option_list: (
    react_id: string,
    title: string,
    options: Json<string[]>,
    first: false,
    second: boolean,
    third: -1,
    fourth: false,
    answer: (index: number) => void,
  ) => void
}
