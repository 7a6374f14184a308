import { makeObservable, observable, observableRef, runInAction } from 'mobx'
import { ListRequests } from '@/core/list/ListRequests'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { id, listOf, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'

const cardImage = record({ webcid: id, name: text, url: text }, 'webcid')

/** A company that the member follows, as a picture. */
export interface CardImage extends Shaped<typeof cardImage> {}

const concernReply = record({ data: record({ card_imgs: listOf(cardImage) }) })

/** The companies that the member follows, and the order in which they are wanted. */
export class UserConcernListStore {
  concernList: readonly CardImage[] = []
  selectOrderIdx = 0
  /** The orders are offered. */
  isShowOrder: boolean | undefined = undefined
  private readonly requests = new ListRequests()

  constructor() {
    makeObservable(this, { concernList: observableRef, selectOrderIdx: observable, isShowOrder: observable })
  }

  /** The latest question counts. After a failure the former companies stay. */
  readonly getConcernList = async (query: object) => {
    try {
      const ask = () => kel_get('cooperation/middle_user_concern_list', { ...query }).then(readAs(concernReply))
      return await this.requests.first(ask, ({ data }) => {
        runInAction(() => (this.concernList = data?.card_imgs ?? []))
      })
    } catch (error) {
      toast_error_handler(error)
    }
  }

  readonly changeOrder = ({ flag, idx }: { flag: boolean; idx: number }) =>
    runInAction(() => Object.assign(this, { isShowOrder: flag, selectOrderIdx: idx }))
}
