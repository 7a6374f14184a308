import { badges } from './badges.mjs'
import { barButtons } from './barButtons.mjs'
import { channels } from './channels.mjs'
import { choices } from './choices.mjs'
import { emoji } from './emoji/emoji.mjs'
import { icons } from './icons.mjs'
import { members } from './members.mjs'
import { people } from './people.mjs'

/** The folders of the app's resources, and what is drawn into each. */
export const families = {
  share: channels,
  'kit/icon': icons,
  'kit/bar': barButtons,
  'kit/choice': choices,
  'kit/member': members,
  'kit/badge': badges,
  'kit/people': people,
  'kit/emoji': emoji,
}
