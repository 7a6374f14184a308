/*
 * Keeps the state of a page on which a member edits their anonymous identity: the identity itself,
 * the work and study labels they may pick from, and how loading stands. Loading replaces whole
 * objects, and local edits go through one private method that builds a new identity, since
 * observers react to a new reference and not to a change inside it. Label saves wait for one
 * another in a single chain. The target uid has to be set before the labels are loaded, because it
 * is read when that request is made. The page calls the function that listening returns when it
 * goes away.
 */
import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { askWithNews } from '@/core/events/askWithNews'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { loading } from '@/core/message/progress'
import { err_to_msg } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { followIdentity } from '@/page/content/anonymous/identity/identityEvents'
import {
  type ExpKind,
  formatExpParams,
  saveAvatar,
  saveIntro,
  saveLabels,
  saveNickname,
} from '@/page/content/anonymous/identity/saveIdentity'
import { getAllProfession, getProfileInfo } from '@/page/content/gossip/api/profileApi'
import type { CommunityInfo } from '@/page/record/gossip/GossipProfileHeader'
import type { IdentityExpItem } from '@/page/record/gossip/IdentityExpItem'

type Labels = readonly IdentityExpItem[]

/** With what the member changes meanwhile. */
const askForOwnProfile = () =>
  askWithNews(
    () => getProfileInfo({}),
    news =>
      followIdentity(apply =>
        news(profile => {
          // The change goes into the identity inside the answer, so what getProfile puts in the
          // store already holds it.
          profile.community_info_status = apply(profile.community_info_status)
        }),
      ),
  )

/** How the member shows themselves anonymously, and what they change of it. Each page has its own. */
export class CommunityIdentityEditStore {
  communityInfo?: CommunityInfo = undefined
  loaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  workExpSelectionList: Labels = []
  eduExpSelectionList: Labels = []
  /** The member's own profile, where jobs and studies are added. */
  profileUrlSchema?: string = undefined
  /**
   * Not observed: setting it redraws nothing and loads nothing.
   */
  targetUid = ''
  private readonly requests = new ListRequests()
  /**
   * One for each kind, so a request for studies does not count as a newer one for jobs.
   */
  private readonly labelRequests = { work: new ListRequests(), edu: new ListRequests() }
  /**
   * Starts out resolved, so the first save has nothing to wait for.
   */
  private lastSave: Promise<unknown> = Promise.resolve()

  constructor() {
    makeObservable(this, {
      communityInfo: observableRef,
      loaderStatus: observable,
      loaderErrorMsg: observable,
      workExpSelectionList: observableRef,
      eduExpSelectionList: observableRef,
      profileUrlSchema: observable,
    })
  }

  readonly setTargetUid = (uid: string) => {
    this.targetUid = uid
  }

  /**
   * Does not reject when loading fails: callers read loaderStatus. A failed reload leaves the
   * earlier communityInfo in place, and loaderErrorMsg keeps its text after a later success, so it
   * means something only beside 'error'.
   */
  readonly getProfile = async () => {
    runInAction(() => (this.loaderStatus = 'loading'))
    try {
      await this.requests.first(askForOwnProfile, ({ community_info_status: communityInfo }) =>
        runInAction(() => Object.assign(this, { loaderStatus: 'success', communityInfo })),
      )
    } catch (error) {
      const loaderErrorMsg = err_to_msg(error, '加载失败')
      runInAction(() => Object.assign(this, { loaderStatus: 'error', loaderErrorMsg }))
    }
  }

  /** Loads the labels that may be shown; those that are no longer among them are shown no more. Answers whether it worked. */
  readonly getSelectionList = async (kind: ExpKind) => {
    try {
      await this.labelRequests[kind].first(
        () => loading('请稍后', getAllProfession(kind, this.targetUid)),
        ({ profession_status: labels = [], profile_target }) =>
          runInAction(() => {
            if (kind === 'work') this.workExpSelectionList = labels
            else this.eduExpSelectionList = labels
            // Only the local state is trimmed, nothing is saved. With 1, 2, 3 shown and 2, 3, 4
            // selectable, 2 and 3 stay. It works on the identity as loaded so far: a getProfile
            // that answers later replaces the result with its own labels.
            this.showLabels(kind, this.filterSelectedList(labels, this.shownLabels(kind)))
            this.profileUrlSchema = profile_target
          }),
      )
      return true
    } catch {
      return false
    }
  }

  /**
   * Keeps the order and the objects of the shown list; the selectable one is only asked for ids.
   * An empty selectable list gives an empty result.
   */
  readonly filterSelectedList = (selectable: Labels, shown: Labels = []) =>
    shown.filter(({ id }) => selectable.some(label => isSameId(label.id, id)))

  readonly formatExpParams = formatExpParams

  readonly uploadAvatar = (url: string) => saveAvatar(url, this.updateAvatarUrl)
  /**
   * Passes no callback, unlike the avatar, so this call does not touch communityInfo by itself.
   */
  readonly uploadNickname = (nickname: string) => saveNickname(nickname)
  readonly uploadIntro = (introduction: string) => saveIntro(introduction)

  readonly updateWorkExp = (chosen: Labels) => this.saveInTurn('work', this.workExpSelectionList, chosen)
  readonly updateEduExp = (chosen: Labels) => this.saveInTurn('edu', this.eduExpSelectionList, chosen)

  /**
   * The old avatar_status is spread first so that its other fields survive. Before the identity is
   * loaded there is nothing to spread, and the url stands alone.
   */
  readonly updateAvatarUrl = (avatar_url: string) =>
    this.change({ avatar_status: { ...this.communityInfo?.avatar_status, avatar_url } })

  /** Follows what other pages change. Answers how to stop. */
  readonly listen = () => followIdentity(apply => runInAction(() => (this.communityInfo = apply(this.communityInfo))))

  shownLabels(kind: ExpKind): Labels {
    const { profession_status, education_status } = this.communityInfo ?? {}
    return (kind === 'work' ? profession_status : education_status) ?? []
  }

  /** Who closes the chooser while it saves may save again: the later choice has to win, here and on the server. */
  private saveInTurn(kind: ExpKind, selectable: Labels, chosen: Labels) {
    // Both kinds share the chain, so a study save also waits for a work save. The selectable list
    // is the one at the time of the call, not one loaded while the save waits.
    const save = this.lastSave.then(() => saveLabels(kind, selectable, chosen, labels => this.showLabels(kind, labels)))
    this.lastSave = save
    return save
  }

  private showLabels(kind: ExpKind, labels: Labels) {
    this.change(kind === 'work' ? { profession_status: [...labels] } : { education_status: [...labels] })
  }

  /**
   * Merges one level deep: a nested object given here replaces the old one whole.
   */
  private change(fields: Partial<CommunityInfo>) {
    runInAction(() => (this.communityInfo = { ...this.communityInfo, ...fields }))
  }
}
