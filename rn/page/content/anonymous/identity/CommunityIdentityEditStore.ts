import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { hearAll } from '@/core/events/broadcastOf'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { loading } from '@/core/message/progress'
import { err_to_msg } from '@/core/request/RequestError'
import { isSameId } from '@/core/util/isSameId'
import { avatarChanged, introChanged, nicknameChanged } from '@/page/content/anonymous/identity/identityEvents'
import {
  type ExpKind,
  formatExpParams,
  saveAvatar,
  saveIntro,
  saveLabels,
  saveNickname,
} from '@/page/content/anonymous/identity/saveIdentity'
import { getAllProfession, getProfileInfo } from '@/page/content/gossip/api/profileApi'
import type { CommunityInfo } from '@/page/content/record/gossip/GossipProfileHeader'
import type { IdentityExpItem } from '@/page/content/record/gossip/IdentityExpItem'

type Labels = readonly IdentityExpItem[]

/** How the member shows themselves anonymously, and what they change of it. Each page has its own. */
export class CommunityIdentityEditStore {
  communityInfo?: CommunityInfo = undefined
  loaderStatus: LoadStatus = 'loading'
  loaderErrorMsg = ''
  workExpSelectionList: Labels = []
  eduExpSelectionList: Labels = []
  /** The member's own profile, where jobs and studies are added. */
  profileUrlSchema?: string = undefined
  targetUid = ''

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

  readonly getProfile = async () => {
    runInAction(() => (this.loaderStatus = 'loading'))
    try {
      const { community_info_status } = await getProfileInfo({})
      runInAction(() => Object.assign(this, { loaderStatus: 'success', communityInfo: community_info_status }))
    } catch (error) {
      const loaderErrorMsg = err_to_msg(error, '加载失败')
      runInAction(() => Object.assign(this, { loaderStatus: 'error', loaderErrorMsg }))
    }
  }

  /** Loads the labels that may be shown; those that are no longer among them are shown no more. Answers whether it worked. */
  readonly getSelectionList = async (kind: ExpKind) => {
    try {
      const { profession_status: labels = [], profile_target } = await loading(
        '请稍后',
        getAllProfession(kind, this.targetUid),
      )
      runInAction(() => {
        if (kind === 'work') this.workExpSelectionList = labels
        else this.eduExpSelectionList = labels
        this.showLabels(kind, this.filterSelectedList(labels, this.shownLabels(kind)))
        this.profileUrlSchema = profile_target
      })
      return true
    } catch {
      return false
    }
  }

  readonly filterSelectedList = (selectable: Labels, shown: Labels = []) =>
    shown.filter(({ id }) => selectable.some(label => isSameId(label.id, id)))

  readonly formatExpParams = formatExpParams

  readonly uploadAvatar = (url: string) => saveAvatar(url, this.updateAvatarUrl)
  readonly uploadNickname = (nickname: string) => saveNickname(nickname)
  readonly uploadIntro = (introduction: string) => saveIntro(introduction)

  readonly updateWorkExp = (chosen: Labels) =>
    saveLabels('work', this.workExpSelectionList, chosen, labels => this.showLabels('work', labels))

  readonly updateEduExp = (chosen: Labels) =>
    saveLabels('edu', this.eduExpSelectionList, chosen, labels => this.showLabels('edu', labels))

  readonly updateAvatarUrl = (avatar_url: string) =>
    this.change({ avatar_status: { ...this.communityInfo?.avatar_status, avatar_url } })

  /** Follows what other pages change. Answers how to stop. */
  readonly listen = () =>
    hearAll(
      avatarChanged.hear(({ url }) => this.updateAvatarUrl(url)),
      introChanged.hear(({ introduction }) => this.change({ introduction })),
      // A new name is looked at first.
      nicknameChanged.hear(({ nickname }) => this.change({ nickname_status: { nickname, status: 2 } })),
    )

  shownLabels(kind: ExpKind): Labels {
    const { profession_status, education_status } = this.communityInfo ?? {}
    return (kind === 'work' ? profession_status : education_status) ?? []
  }

  private showLabels(kind: ExpKind, labels: Labels) {
    this.change(kind === 'work' ? { profession_status: [...labels] } : { education_status: [...labels] })
  }

  private change(fields: Partial<CommunityInfo>) {
    runInAction(() => (this.communityInfo = { ...this.communityInfo, ...fields }))
  }
}
