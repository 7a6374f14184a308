import { makeObservable, observableRef, runInAction } from 'mobx'
import { readJson } from '@/core/host/Json'
import type { Choice } from './Overlay'

interface MenuTarget {
  id: string
  target: string
}

const titles: Record<string, string> = {
  jobTab_topRight_job_subscribe: '职位订阅',
  jobTab_topRight_setHunting: '求职偏好',
  jobTab_topRight_deliveryRecord: '投递记录',
  jobTab_topRight_collectionPosition: '职位收藏',
  jobTab_topRight_settings: '求职设置',
}

/** What the native application draws over the job tab: the menu at its top right, and a guide to what is new. */
export class JobTabSigns {
  /** Where the menu leads, as the page told last. */
  targets: readonly MenuTarget[] = []
  /** How far down the page the new ways stand, while the guide shows them through its veil. */
  guide?: { offsetY: number; hasJob: boolean }

  constructor() {
    makeObservable(this, { targets: observableRef, guide: observableRef })
  }

  /** What pages tell the host. */
  hear(name: string, payload: unknown) {
    const text = typeof payload === 'string' ? payload : JSON.stringify(payload)
    if (name === 'job_tab_menu_target_changed') runInAction(() => (this.targets = readJson<MenuTarget[]>(text, [])))
    if (name === 'job_new_feature_guide') {
      const { offsetY, showGuide } = readJson<{ offsetY?: number; showGuide?: string }>(text, {})
      if (offsetY !== undefined) runInAction(() => (this.guide = { offsetY, hasJob: showGuide === '1' }))
    }
  }

  endGuide = () => runInAction(() => (this.guide = undefined))

  choices = (open: (target: string) => void): Choice[] =>
    this.targets.map(({ id, target }) => ({ text: titles[id] ?? id, onPress: () => open(target) }))
}
