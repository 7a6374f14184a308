import { broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import type { Follow } from '@/core/list/Follow'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, number, text } from '@/core/record/values'
import { changeRecord } from '@/core/store/sharedRecord'

const fields = record({
  profile_dist: number,
  no_mb_search: number,
  rec_co_exco: number,
  mask_realname: number,
  profile_nickname: text,
  /** Empty once no nickname is under review. */
  sus_name: text,
  show_online_time: number,
  hide_online_time: number,
  anonymous_visit: number,
  openlink_status: number,
  default_home_tab: id,
})

/** Settings that the server has taken over, by the names that their pages have for them. */
export interface ChangedSettings extends Shaped<typeof fields> {}

interface Told extends ChangedSettings {
  /** The settings that it is about. Web pages, which tell it too, do not say. */
  named?: string
}

const told = inOrder<Told>('named', broadcastOf({ action: 'broadcast_update_user_conf', data: fields }))

export const settingsChanged = {
  ...told,
  send: (changed: ChangedSettings) => told.send({ ...changed, named: Object.keys(changed).join() }),
}

/** Every page with these settings shows the same. A setting that is not named stays as it is. */
export const followSettings: Follow<object | undefined> = change =>
  settingsChanged.hear(changed =>
    change(pages => {
      for (const settings of pages) if (settings) changeRecord(settings, () => Object.assign(settings, changed))
    }),
  )
