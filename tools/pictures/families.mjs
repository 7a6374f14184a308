import { channels } from './channels.mjs'
import { icons } from './icons.mjs'

/** The folders of the app's resources, and what is drawn into each. */
export const families = {
  share: channels,
  'kit/icon': icons,
}
