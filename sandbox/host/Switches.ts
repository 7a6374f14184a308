import { type LayoutSwitches, layoutNames, layouts, usualLayouts } from '../api/layouts'
import { type Mood, moods } from '../api/moods'
import { type Account, accounts } from '../world/accounts'

/** The screens that the drawn phone can have, in points. */
export const sizes = {
  medium: [375, 812],
  large: [430, 932],
} as const

/** The systems that the phone can have. */
export const platforms = { android: 'Android', ios: 'iOS' } as const

/** Who can have made the phone. Some bring services of their own. */
export const brands = { Qingshan: '青山', Lanting: '兰亭' } as const

/** What the phone can be connected to. */
export const networks = { wifi: 'Wi-Fi', cellular: '移动网络' } as const

/** How broadcasts can arrive. */
export const travels = { normal: '正常', late: '迟到', twice: '两次', reversed: '倒序' }

/** Everything that decides what the phone shows. The address carries it, so that a state can be sent as a link. */
export interface Switches extends LayoutSwitches {
  /** An app route, or a registered screen's name with its query. */
  open: string
  account: Account
  version: string
  platform: keyof typeof platforms
  brand: keyof typeof brands
  theme: 'light' | 'dark'
  mood: Mood
  network: keyof typeof networks
  /** How they travel from page to page. */
  broadcasts: keyof typeof travels
  /** How long each call of the app is on its way to the host, in milliseconds. */
  callDelay: number
  /** Names of the host methods and views that are taken away. */
  without: string[]
  size: keyof typeof sizes
  /** Whether one rises when a text field has the focus. */
  keyboard: 'off' | 'on'
}

export const defaults: Switches = {
  open: 'MainFeedListV7',
  account: 'member',
  version: '6.8.0',
  platform: 'android',
  brand: 'Qingshan',
  theme: 'light',
  mood: 'normal',
  network: 'wifi',
  broadcasts: 'normal',
  callDelay: 0,
  without: [],
  size: 'medium',
  keyboard: 'off',
  ...usualLayouts,
}

export function readSwitches(search: string): Switches {
  const given = new URLSearchParams(search)
  const oneOf = <Key extends string>(name: string, known: Record<Key, unknown>, fallback: Key) => {
    const value = given.get(name)
    return value !== null && Object.hasOwn(known, value) ? (value as Key) : fallback
  }
  const switchedLayouts = layoutNames.map(name => [name, oneOf<string>(name, layouts[name].values, usualLayouts[name])])

  return {
    open: given.get('open') || defaults.open,
    account: oneOf('account', accounts, defaults.account),
    version: given.get('version') || defaults.version,
    platform: oneOf('platform', platforms, defaults.platform),
    brand: oneOf('brand', brands, defaults.brand),
    theme: oneOf('theme', { light: 0, dark: 0 }, defaults.theme),
    mood: oneOf('mood', moods, defaults.mood),
    network: oneOf('network', networks, defaults.network),
    broadcasts: oneOf('broadcasts', travels, defaults.broadcasts),
    callDelay: Number(given.get('callDelay')) || defaults.callDelay,
    without: given.get('without')?.split(',').filter(Boolean) ?? defaults.without,
    size: oneOf('size', sizes, defaults.size),
    keyboard: oneOf('keyboard', { off: 0, on: 0 }, defaults.keyboard),
    ...(Object.fromEntries(switchedLayouts) as LayoutSwitches),
  }
}

/** The address's query: what differs from the defaults. */
export function writeSwitches(switches: Switches) {
  const changed = Object.entries(switches).filter(
    ([name, value]) => String(value) !== String(defaults[name as keyof Switches]),
  )
  const query = new URLSearchParams(changed.map(([name, value]) => [name, String(value)])).toString()
  return query && `?${query}`
}
