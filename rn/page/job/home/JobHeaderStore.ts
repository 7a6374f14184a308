/*
 * Holds what the header of the job tab shows, and fills it from two sides: the parts kept from the
 * last visit and the answers of the server. An empty object means that a part has not come yet,
 * and kept data fills only such parts. The setters replace whole objects, keep them for the next
 * start, and some also record what was shown or what changed. After a refresh, new entrances are
 * also broadcast to other pages.
 */
import { isEmptyObject, isEqual, uniqBy } from 'es-toolkit'
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { broadcastOf } from '@/core/events/broadcastOf'
import { toJson } from '@/core/host/Json'
import { ListRequests } from '@/core/list/ListRequests'
import type { UserV3 } from '@/core/member/UserV3'
import { describeError } from '@/core/tracking/ping'
import { type HuntingPreference, placeKey } from '@/page/job/HuntingPreference'
import type { GalleryEntrance, GalleryEntranceData, McEntranceConfig } from '@/page/job/home/GalleryEntrance'
import { keepPart, readPart } from '@/page/job/home/jobTabCache'
import { getEntrances, type JobApplicationData } from '@/page/job/home/jobTabRequests'
import type { JobPing } from '@/page/job/jobPing'

/** The ways of the header have other counts: other pages that show them follow. */
export const galleryEntrancesChanged = broadcastOf<GalleryEntranceData>({ action: 'gallery_entrance_data_update' })

export interface HuntingData extends HuntingPreference {
  huntingConfigInfo?: JobApplicationData['huntingConfigInfo']
}

/**
 * Used until the data names a size, and again whenever it names none.
 */
const usualSize = 44

/** What the header of the job tab shows. Everything comes apart from the rest, and is kept for the next start. */
export class JobHeaderStore {
  huntingData: HuntingData = {}
  galleryEntrances: GalleryEntranceData = {}
  galleryEntranceSize = usualSize
  mc_entrance_config: McEntranceConfig = {}
  uinfo: UserV3 = {}
  /**
   * Shared by the refresh and by `updateGalleryEntrance`, which drops running requests so that an
   * older answer cannot bring back a badge that was just cleared.
   */
  private readonly requests = new ListRequests()

  constructor(private readonly ping: JobPing) {
    // Four of the fields are observed by reference, so a change inside one of their objects goes
    // unnoticed. They have to be replaced as a whole.
    makeObservable(this, {
      huntingData: observableRef,
      galleryEntrances: observableRef,
      galleryEntranceSize: observable,
      mc_entrance_config: observableRef,
      uinfo: observableRef,
    })
  }

  /** Shows what the last visit left, where the server has not answered yet. */
  readonly applyLastLeaveCache = async () => {
    // The emptiness checks below run after these reads have finished, so an answer that arrived in
    // the meantime is not overwritten by older data.
    const [gallery, entrance, uinfo, hunting] = await Promise.all([
      readPart<GalleryEntranceData>('GALLERY'),
      readPart<McEntranceConfig>('MCENTRANCE'),
      readPart<UserV3>('UINFO'),
      readPart<HuntingPreference>('HUNTING'),
    ])
    // These two go through their setters, so kept data is recorded and stored again just like
    // fresh data.
    if (gallery && isEmptyObject(this.galleryEntrances)) this.setGalleryEntranceData(gallery)
    if (entrance && isEmptyObject(this.mc_entrance_config)) this.setMcEntranceConfig(entrance)
    runInAction(() => {
      if (uinfo && isEmptyObject(this.uinfo)) this.uinfo = uinfo
      if (hunting && isEmptyObject(this.huntingData)) this.huntingData = hunting
    })
  }

  /**
   * A call without data still leaves an object with fields, not an empty one. From then on kept
   * data no longer fills this part.
   */
  readonly setHuntingData = (data: HuntingData = {}) => {
    const { salary_info, position_info, address_info = [], hunt_state } = data
    const { job_hunting_entrance_enhanced, huntingConfigInfo } = data
    // Places with the same key are kept once, and the first of them stays.
    const places = uniqBy(address_info, placeKey)
    const preference = { salary_info, position_info, address_info: places, hunt_state, job_hunting_entrance_enhanced }
    runInAction(() => (this.huntingData = { ...preference, huntingConfigInfo }))
    // Its news are told anew each time.
    keepPart('HUNTING', preference)
  }

  readonly setUinfo = (uinfo: UserV3) => {
    // Equal data ends here, with neither a redraw nor a write.
    if (isEqual(uinfo, this.uinfo)) return
    runInAction(() => (this.uinfo = uinfo))
    keepPart('UINFO', uinfo)
  }

  readonly setGalleryEntranceData = (data: GalleryEntranceData) => {
    // Taken before the assignment, because the comparison at the end needs the old counts.
    const before = this.galleryEntrances
    const { basicInfo = {}, galleryEntranceConfig } = data
    // Equal data keeps the old object, so observers are not redrawn. Keeping and recording happen
    // either way.
    if (!isEqual(data, before)) {
      runInAction(() => {
        this.galleryEntranceSize = basicInfo.galleryEntranceSize ?? usualSize
        this.galleryEntrances = data
      })
    }
    keepPart('GALLERY', data)
    this.ping('jobs_job_tab_gallery_entrances_show', {
      basic_info: toJson(basicInfo),
      gallery_entrance_config: toJson(galleryEntranceConfig),
    })
    // The first data to arrive has nothing to be compared with, so it is not reported as a change.
    if (!isEmptyObject(before)) this.galleryEntrancesChange(before, data)
  }

  /** Records the first way on which something new shows that did not before. What was kept may be of an older form. */
  readonly galleryEntrancesChange = (before?: GalleryEntranceData, now?: GalleryEntranceData) => {
    // A way must have a badge or a dot now and must have been there before with other values. A
    // badge going from 2 to 3 is news; one going from 3 to 0 without a dot is not, nor is a way
    // with a new code.
    const isNews = ({ code, badge, dot }: GalleryEntrance) =>
      Boolean(badge || dot) &&
      before?.galleryEntranceConfig?.some(old => old.code === code && (old.badge !== badge || old.dot !== dot))
    try {
      const changed = now?.galleryEntranceConfig?.find(isNews)
      if (changed) this.ping('jobs_job_tab_gallery_entrances_badge_change', { ...changed })
    } catch (error) {
      this.ping('jobs_job_tab_gallery_entrances_ping_error', { error: describeError(error) })
    }
  }

  readonly setMcEntranceConfig = (config: McEntranceConfig) => {
    // Read before the config is replaced. From the empty start even a dot of 0 differs from
    // undefined, and is recorded as a change.
    const { dot, badge } = this.mc_entrance_config
    if (config.dot !== dot || config.badge !== badge) this.ping('jobs_job_tab_mc_entrances_change', { ...config })
    if (!isEqual(config, this.mc_entrance_config)) runInAction(() => (this.mc_entrance_config = config))
    keepPart('MCENTRANCE', config)
  }

  /** A tap has seen what was new on a way. */
  readonly updateGalleryEntrance = ({ type, tab }: { type: string; tab?: string }, patch: GalleryEntrance) => {
    // Answers to earlier questions do not know that. The return asks anew.
    this.requests.drop()
    // The changed data is built from new objects, so that observers notice it. A way without a
    // code is matched by an empty `tab`, and a `tab` that matches none leaves the ways as they
    // were.
    const { basicInfo, galleryEntranceConfig = [] } = this.galleryEntrances
    const changed: GalleryEntranceData =
      type === 'moreSettings'
        ? { galleryEntranceConfig, basicInfo: { ...basicInfo, moreSettings: { ...basicInfo?.moreSettings, ...patch } } }
        : {
            basicInfo,
            galleryEntranceConfig: galleryEntranceConfig.map(way =>
              (way.code ?? '') === tab ? { ...way, ...patch } : way,
            ),
          }
    // Assigned without the setter, so a tap is not recorded as another showing of the entrances.
    runInAction(() => (this.galleryEntrances = changed))
    keepPart('GALLERY', changed)
  }

  /** Asks for both ways anew. Answers the one to opportunities, if there is one. */
  readonly refreshApplicantTabData = async () => {
    const answers = await this.requests.first(getEntrances)
    // Without answers the header stays as it is and nothing is broadcast.
    if (!answers) return undefined
    const [{ galleryEntranceDataPlus: gallery }, { mc_entrance_config }] = answers
    // The two halves are applied independently: one that is absent leaves its part of the header
    // unchanged. The store takes the new data before other pages are told.
    if (gallery) {
      this.setGalleryEntranceData(gallery)
      galleryEntrancesChanged.send(gallery)
    }
    if (mc_entrance_config) this.setMcEntranceConfig(mc_entrance_config as McEntranceConfig)
    return mc_entrance_config && { mc_entrance_config }
  }
}
