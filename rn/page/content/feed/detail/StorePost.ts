import { runInAction } from 'mobx'
import { codeOf } from '@/core/request/Reply'
import { err_to_msg, type RequestError } from '@/core/request/RequestError'
import { deletedCode } from '@/page/record/feed/refusalCodes'

/** Observable fields of the store. */
export interface PostState {
  headerLoaderStatus: 'fetching' | 'success' | 'error' | 'deleted'
  /** What the page says in the place of the post. */
  errorMsg: string
}

interface Options<Reply> {
  /** Where the server does not say why the post is gone. */
  deletedText: string
  /** Puts the post into the store. */
  take: (reply: Reply) => void
  /** The post is not here, and may be asked for again. */
  fail: (error: RequestError) => void
}

/** How the post of a detail page loads, and that it is gone for good once it was deleted. The page's store holds it. */
export class StorePost<Reply> {
  /** Of several requests the latest says how the page stands. */
  private latest?: Promise<Reply> = undefined

  constructor(
    private readonly store: PostState,
    private readonly options: Options<Reply>,
  ) {}

  /** Rejects as the request does. */
  async load(asked: Promise<Reply>) {
    const { store, options } = this
    this.latest = asked
    if (!this.isDeleted) runInAction(() => (store.headerLoaderStatus = 'fetching'))
    try {
      const reply = await asked
      runInAction(() => {
        // Another page may have told so meanwhile.
        if (this.latest !== asked || this.isDeleted) return
        store.headerLoaderStatus = 'success'
        options.take(reply)
      })
      return reply
    } catch (error) {
      const failure = error as RequestError
      runInAction(() => {
        if (this.latest !== asked) return
        if (codeOf(failure.err_code) === deletedCode) this.setDeleted(err_to_msg(failure, options.deletedText))
        else if (!this.isDeleted) {
          store.headerLoaderStatus = 'error'
          options.fail(failure)
        }
      })
      throw error
    }
  }

  /** It was deleted while the page was open. The server may have said so already, in its own words. */
  markDeleted() {
    if (!this.isDeleted) runInAction(() => this.setDeleted(this.options.deletedText))
  }

  private get isDeleted() {
    return this.store.headerLoaderStatus === 'deleted'
  }

  private setDeleted(errorMsg: string) {
    Object.assign(this.store, { headerLoaderStatus: 'deleted', errorMsg })
  }
}
