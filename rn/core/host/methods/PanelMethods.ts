import type { Json } from '@/core/host/Json'

/** Ticked choices in groups. The host saves them itself, and lets the member add groups. */
export interface TaggedDialog {
  title: string
  /** Shown while nothing is ticked. */
  unselected_tip?: string
  confirm_url: string
  button1: string
  button2: string
  uid: string | number
  groups: TagGroup[]
  log_parameter?: object
}

export interface TagGroup {
  group_key: string
  title: string
  operation_url?: string
  max_line?: number
  data: { name: string; selected?: boolean | number }[]
}

interface UnwillReason {
  text: string
  type?: number
}

interface UnwillPanel {
  fid: unknown
  unwills: UnwillReason[] | { items?: UnwillReason[] }
  /** The frame on the screen beside which the panel stands. */
  w: number
  h: number
  x: number
  y: number
}

export interface InputPanel {
  sendBtnTitle: string
  /** Under which the host keeps what was written and not sent. */
  cacheKey: string
  hint: string
  showInputBottom: boolean
  checkBoxText: string
  showCheckBox: boolean
  checkBoxSelected: boolean
}

export interface PanelMethods {
  native_show_tagged_dialog: (
    dialog: Json<TaggedDialog>,
    onCancel: () => void,
    onConfirm: (groups: Json<TagGroup[]>) => void,
  ) => void
  show_unwill_panel: (react_id: string, panel: Json<UnwillPanel>, answer: (reason: Json<UnwillReason>) => void) => void
  show_inputpanel_at_bottom_spread: (
    react_id: string,
    panel: Json<InputPanel>,
    answer: (sent: Json<{ text: string; checkBoxSelected: boolean }>) => void,
  ) => void
  /** Never called: a host that has it draws emoji in the pages of second-level comments. */
  getEmoji: () => void
}
