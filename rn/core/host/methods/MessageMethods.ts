import type { Json } from '@/core/host/Json'

export interface MessageMethods {
  toast: (text: string) => void
  show_progress_dialog: (text: string) => void
  dismiss_progress_dialog: () => void
  dialog_v5_a: (
    title: string,
    message: string,
    list: Json<unknown[]> | '',
    flag: boolean,
    left: string,
    right: string,
    onLeft: () => void,
    onRight: () => void,
  ) => void
  dialog_v5_c: (
    message: string,
    flag: boolean,
    left: string,
    right: string,
    onLeft: () => void,
    onRight: () => void,
  ) => void
  /** What the host makes of the four values before the answer is its own; the callers leave them unset. */
  show_option_list: (
    react_id: string,
    title: string,
    options: Json<string[]>,
    first: false,
    second: false,
    third: -1,
    fourth: false,
    answer: (index: number) => void,
  ) => void
}
