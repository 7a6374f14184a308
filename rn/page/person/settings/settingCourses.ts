/*
 * Turns the on or off of a switch into the number its request takes, and back again. courseOf
 * builds three steps from a saver and an asker: save writes the number, ask reads it as true,
 * false or unknown, and tell broadcasts that same number under the setting's name. tell does not
 * wait for save, so their order is up to the user of the course.
 */
import type { SettingCourse } from '@/core/form/Setting'
import { getUserConfig } from '@/page/person/settings/privacyApi'
import { type ChangedSettings, settingsChanged } from '@/page/person/settings/settingsChanged'
import {
  fetchAnonymousVisit,
  fetchOpenlinkStatus,
  fetchUserConfig,
  updateAnonymousVisit,
  updateOpenlinkStatus,
  updateUserConfig,
} from '@/page/person/settings/userConfig'

/**
 * Keeps the names whose value is a number; text settings map to never and drop out. `-?` stops
 * optional fields from adding undefined to the union.
 */
type SwitchName = {
  [Name in keyof ChangedSettings]-?: ChangedSettings[Name] extends number | undefined ? Name : never
}[keyof ChangedSettings]

interface Way {
  save: (value: number) => Promise<unknown>
  ask: () => Promise<number | undefined>
  on?: number
  off?: number
}

/**
 * With on = 2 and off = 1, as for rec_co_exco, a stored 1 or 0 reads as false.
 */
const courseOf = (name: SwitchName, { save, ask, on = 1, off = 0 }: Way): SettingCourse<boolean> => ({
  save: isOn => save(isOn ? on : off),
  ask: async () => isOn(await ask(), on),
  tell: isOn => settingsChanged.send({ [name]: isOn ? on : off }),
})

/** Nobody knows how a setting stands that did not come. */
export const isOn = (value: number | undefined, on = 1) => (value === undefined ? undefined : value === on)

const inConfig = (name: 'show_online_time' | 'hide_online_time') =>
  courseOf(name, {
    save: value => updateUserConfig({ [name]: value }),
    // A field missing from the config counts as 0, so as off; inPrivacy leaves it undefined, and
    // thus unknown.
    ask: async () => (await fetchUserConfig())[name] ?? 0,
  })

const inPrivacy = (name: 'no_mb_search' | 'rec_co_exco', numbers?: Pick<Way, 'on' | 'off'>) =>
  courseOf(name, {
    save: value => updateUserConfig({ [name]: value }),
    ask: async () => (await getUserConfig()).data[name],
    ...numbers,
  })

/** How each switch of a member reaches the server, and the pages that show it. */
export const settingCourses = {
  show_online_time: inConfig('show_online_time'),
  hide_online_time: inConfig('hide_online_time'),
  no_mb_search: inPrivacy('no_mb_search'),
  rec_co_exco: inPrivacy('rec_co_exco', { on: 2, off: 1 }),
  anonymous_visit: courseOf('anonymous_visit', { save: updateAnonymousVisit, ask: fetchAnonymousVisit }),
  openlink_status: courseOf('openlink_status', { save: updateOpenlinkStatus, ask: fetchOpenlinkStatus }),
}
