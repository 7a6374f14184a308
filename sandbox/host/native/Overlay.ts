import type { PictureActions } from './PictureActions'

export interface Choice {
  text: string
  onPress?: () => void
}

interface DialogButton extends Choice {
  /** The name of one of the kit's buttons. */
  look?: string | null
}

interface Cancelable {
  /** Left by the back button or a tap beside it. */
  onCancel?: () => void
}

export interface Dialog extends Cancelable {
  kind: 'dialog'
  title: string
  message: string
  picture?: string
  buttons: DialogButton[]
  /** Can be left by a mark in its corner. */
  hasCloseMark?: boolean
  /** Stays until a button is pressed. */
  mustAnswer?: boolean
}

/** Choices from below. */
export interface Sheet extends Cancelable {
  kind: 'sheet'
  title?: string
  message?: string
  options: Choice[]
}

export interface SharePanel extends Cancelable {
  kind: 'share'
  /** The link card: title, text and picture, as the app names them. */
  share: Record<string, unknown>
  /** The app has chosen the channel already. */
  channel?: string
  /** What can come of it, each with its `state`. Not set: it succeeds. */
  states?: Record<string, number>
  onShare?: (state?: number) => void
}

export interface ImageViewer extends Cancelable {
  kind: 'images'
  urls: string[]
  index: number
  /** What the member can do to the post that they belong to. */
  actions?: PictureActions
}

/** Entries of a wheel, by the entries that the wheels before it show. */
export type Wheel = (before: string[]) => readonly string[]

export interface Picker extends Cancelable {
  kind: 'picker'
  title: string
  headings?: string[]
  wheels: Wheel[]
  /** Where the wheels stand at first. */
  places: number[]
  confirm?: string
  onPick: (places: number[], texts: string[]) => void
  /** Takes the choice back. */
  onClear?: () => void
}

export interface Suggestion extends Choice {
  note?: string
  picture?: string
}

/** A list that follows what one writes. */
export interface Finder extends Cancelable {
  kind: 'finder'
  title: string
  keyword: string
  find: (keyword: string) => Suggestion[]
}

export interface Editor extends Cancelable {
  kind: 'editor'
  title: string
  /** What the text is about. */
  quote?: string
  hint: string
  text: string
  button: string
  least: number
  most: number
  tick?: { text: string; isTicked: boolean }
  /** The names under which it can be written. */
  names?: readonly string[]
  /** Goes on in another page, in place of the editor. */
  link?: { text: string; target: string }
  /** Lets the member choose so many pictures at most. */
  pickPictures?: (count: number, take: (urls: string[]) => void) => void
  onWrite?: (text: string) => void
  onSend: (text: string, choices?: EditorChoices) => void
}

export interface EditorChoices {
  isTicked?: boolean
  /** The place of the name in the list. */
  name?: number
  pictures?: string[]
}

/** The phone's pictures. */
export interface Gallery extends Cancelable {
  kind: 'gallery'
  urls: string[]
  /** At most so many may be picked. */
  count: number
  onPick: (urls: string[]) => void
}

export interface TickGroup {
  title: string
  items: { text: string; isTicked: boolean }[]
}

export interface TickList extends Cancelable {
  kind: 'ticks'
  title: string
  /** Shown while nothing is ticked. */
  emptyTip: string
  buttons: [cancel: string, confirm: string]
  groups: TickGroup[]
  onConfirm: (groups: TickGroup[]) => void
}

export type Overlay = Dialog | Sheet | SharePanel | ImageViewer | Picker | Finder | Editor | Gallery | TickList
