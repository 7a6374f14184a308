import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import type { PageContextValue } from '@/core/page/PageContext'
import type { RequestError } from '@/core/request/RequestError'
import { getResourceUri } from '@/core/share/getResourceUri'
import {
  getIdentifyInfo,
  getRandomAvatars,
  type IdentifyInfo,
  nicknameTaken,
  submitIdentifyInfo,
} from '@/page/content/gossip/identityApi'
import avatar from '@/resource/kit/people/avatar.png'

/** The step in which a new member chooses the name and the picture for anonymous posts. Each page has its own. */
export class NickNameStore {
  context?: PageContextValue = undefined
  profileInfo?: IdentifyInfo = undefined
  textInput = ''
  avatarUrl = ''
  randomAvatarUrls: readonly string[] = []
  isNickNameReviewing = false
  isNicknameDuplicate = false
  isChangedNickName = false
  isChangedAvatar = false
  _defaultUserName = ''
  _defaultAvatar = ''

  constructor() {
    makeObservable(this, {
      profileInfo: observableRef,
      textInput: observable,
      avatarUrl: observable,
      randomAvatarUrls: observableRef,
      isNickNameReviewing: observable,
      isNicknameDuplicate: observable,
      isChangedNickName: observable,
      isChangedAvatar: observable,
    })
  }

  readonly init = async (context: PageContextValue) => {
    this.context = context
    const request = getIdentifyInfo()
    // Whoever wants another picture asks again.
    this.getRandomAvatarList(context).catch(() => {})
    try {
      const info = await request
      runInAction(() => this.take(info))
    } catch {
      runInAction(() => this.showAvatar(''))
    }
  }

  private take(info: IdentifyInfo) {
    const { nickname: { nickname = '', status } = {}, avatar: { avatar_url = '' } = {} } = info.gossip_info ?? {}
    this.profileInfo = info
    this._defaultUserName = nickname
    this._defaultAvatar = avatar_url
    this.isNickNameReviewing = status === 2
    // What the member has chosen meanwhile stays. Only one that is under review cannot be changed.
    this.onChangeInput(this.isChangedNickName && !this.isNickNameReviewing ? this.textInput : nickname)
    this.showAvatar(avatar_url)
  }

  private showAvatar(url: string) {
    if (!this.isChangedAvatar) this.avatarUrl = url || getResourceUri({ url: avatar })
  }

  readonly onChangeInput = (text: string) =>
    runInAction(() => {
      this.textInput = text
      this.isChangedNickName = text !== this._defaultUserName
      this.isNicknameDuplicate = false
    })

  /** Another picture. It counts as the member's choice from `setChangedAvatar` on. */
  readonly updateAvatar = (url: string) => runInAction(() => (this.avatarUrl = url))

  /** The same for one that is only tried on. */
  readonly updateAvatarTemp = this.updateAvatar

  readonly setChangedAvatar = () => runInAction(() => (this.isChangedAvatar = true))

  /** Rejects when it fails. */
  readonly getRandomAvatarList = async (_context: PageContextValue) => {
    const { avatars = [] } = await getRandomAvatars()
    runInAction(() => (this.randomAvatarUrls = avatars))
  }

  /** Saves what the member has changed. Rejects with the reason when the server refuses. */
  readonly submit = async () => {
    const { isChangedNickName, isChangedAvatar, textInput, avatarUrl } = this
    if (!isChangedNickName && !isChangedAvatar) return
    try {
      await submitIdentifyInfo({
        nickname: isChangedNickName ? textInput.trim() : undefined,
        avatar_url: isChangedAvatar ? avatarUrl : undefined,
      })
    } catch (error) {
      const isTaken = Number((error as RequestError).err_code) === nicknameTaken
      runInAction(() => (this.isNicknameDuplicate = isTaken))
      throw error
    }
  }
}
