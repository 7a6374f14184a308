import { action, makeObservable, observable, runInAction } from 'mobx'
import { getMyInfoPromise } from '@/core/member/getMyInfoPromise'
import type { PageContextValue } from '@/core/page/PageContext'
import { saveCardFields } from '@/page/profile/edit/field/saveCardFields'

interface Pictures {
  avatar: string
  avatar_src: string
}

/** Who somebody is: the true name, and the picture beside it. */
export class RealNameStore {
  /** Absent until the member has typed one, or the host has told it. */
  realname: string | undefined = undefined
  avatar = ''
  /** The member has written in it. */
  isChanged = false
  private context?: Pick<PageContextValue, 'auth_info'>

  constructor() {
    makeObservable(this, { realname: observable, avatar: observable, isChanged: observable })
  }

  readonly init = async (context: Pick<PageContextValue, 'auth_info'>) => {
    this.context = context
    const { realname = '', avatar = '', avatar_src } = (await getMyInfoPromise('RealNameStep')) ?? {}
    runInAction(() => {
      // What came meanwhile is newer.
      this.realname ??= realname
      this.avatar ||= avatar_src || avatar
    })
  }

  readonly setName = action((realname: string) => {
    this.realname = realname
    this.isChanged = true
  })

  readonly updateAvatar = action(({ avatar, avatar_src }: Pictures) => {
    this.avatar = avatar_src || avatar
  })

  /** Answers whether the name was saved. */
  readonly save = async () => {
    if (!this.context) return false
    return Boolean(await saveCardFields({ realname: this.realname?.trim() }, 'RealNameStep', this.context))
  }
}
