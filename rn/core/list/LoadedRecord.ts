import { HeldState } from '@/core/list/HeldState'
import { ListRequests } from '@/core/list/ListRequests'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { err_to_msg } from '@/core/request/RequestError'

interface RecordState<Data> {
  data?: Data
  status: LoadStatus
  /** The text for the member, where the status is "error". */
  errorMsg: string
}

/** What one request answers. */
export class LoadedRecord<Data> extends HeldState<RecordState<Data>> {
  private readonly requests = new ListRequests()

  constructor(private readonly ask: () => Promise<Data>) {
    super({ status: 'loading', errorMsg: '' })
  }

  /** What is shown stays until the new answer is here, and when that fails. */
  readonly load = async () => {
    const isShown = this.state.data !== undefined
    if (!isShown) this.change({ status: 'loading' })
    try {
      const answer = await this.requests.first(async () => ({ data: await this.ask() }))
      if (answer) this.change({ data: answer.data, status: answer.data ? 'success' : 'empty' })
    } catch (error) {
      if (isShown) toast_error_handler(error)
      else this.change({ status: 'error', errorMsg: err_to_msg(error, '加载失败') })
    }
  }

  /** Whatever still comes is for nobody. */
  readonly close = () => this.requests.drop()
}
