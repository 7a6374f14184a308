import AsyncStorage from '@react-native-async-storage/async-storage'
import { forRun } from '@/core/storage/runMemory'

const day = 86_400_000

/** Lets a hint show once a day on a device, whoever is signed in. Ask again only once it has answered. */
export class TipGuideManager {
  private readonly key: string
  private readonly last = forRun(() => ({ time: 0 }))

  constructor(name: string) {
    this.key = `tip_guide_${name}`
  }

  /** 0 when it was never shown. */
  async getLastGuideTime() {
    const last = this.last()
    const known = last.time || Number(await AsyncStorage.getItem(this.key).catch(() => null)) || 0
    // It may have been shown while the storage was read.
    last.time ||= known
    return last.time
  }

  async canGuide() {
    const time = await this.getLastGuideTime()
    return !time || Date.now() - time > day
  }

  saveLastGuideTime() {
    const time = Date.now()
    this.last().time = time
    this.write(String(time))
  }

  async canGuideThenSave() {
    const can = await this.canGuide()
    if (can) this.saveLastGuideTime()
    return can
  }

  /** Counts from the next start on. */
  clearStorage() {
    this.write('')
  }

  private write(time: string) {
    AsyncStorage.setItem(this.key, time).catch(() => {})
  }
}

export const topicDetailGuideManager = new TipGuideManager('topic_detail')
export const hostManageGuideManager = new TipGuideManager('host_manage')
export const TopicCreateTipManager = new TipGuideManager('topic_create_tip')
