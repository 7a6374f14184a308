import type { HostLog } from './HostLog'
import type { Switches } from './Switches'

/** What the phone's page lends to the panel beside it and to the browser tests, as `window.phone`. */
export interface PhoneControl {
  /** The names of all registered screens. */
  screens: string[]
  /** The names of all methods and views that the host lends, those taken away included. */
  methods: string[]
  log: HostLog
  /** How many calls of the app are on their way to the host. */
  countCalls: () => number
  /** Opens an app route, a web address, or a registered screen's name with its query, above the page in front. */
  open: (target: string) => void
  /** The phone's back button. */
  back: () => void
  /** Tells the app of a screenshot, and those who wait for it of a shake. */
  takeScreenshot: () => void
  shake: () => void
  /** Puts the app in the background, and comes back when its clock is an hour further. */
  leaveForAnHour: () => void
  /** Raises a device event in the app, with a payload as the pages read it. */
  raise: (name: string, payload: object) => void
  /** How broadcasts travel from now on. */
  setBroadcasts: (travel: Switches['broadcasts']) => void
  /** The page in front, as `open` takes it. What another page handed over beside texts and numbers is not in it. */
  front: () => string
  /** The `react_id` of the page in front. */
  frontId: () => string
  /** Tells when another page comes to the front. Answers how to stop. */
  subscribeFront: (listener: () => void) => () => void
}

declare global {
  interface Window {
    phone?: PhoneControl
  }
}
