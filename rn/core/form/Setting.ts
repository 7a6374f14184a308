import { isEqual } from 'es-toolkit'
import { HeldState } from '@/core/list/HeldState'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { currentPage } from '@/core/page/currentPage'
import { pageTrackOf } from '@/core/page/PageTrack'
import { err_to_msg, isRefused } from '@/core/request/RequestError'
import { forRun } from '@/core/storage/runMemory'

/** How a setting reaches the server and the pages. */
export interface SettingCourse<Value> {
  /** Rejects when the server refuses. It outlives the page. */
  save: (value: Value) => Promise<unknown>
  /** How it stands on the server. */
  ask: () => Promise<Value | undefined>
  /** Tells every page that shows it, mostly by a broadcast. */
  tell: (value: Value) => void
}

export interface SettingOptions<Value> extends SettingCourse<Value> {
  /** Names it where its page is no longer seen. */
  title: string
}

interface SettingState<Value> {
  /** What the server has, as far as anybody knows. */
  value: Value | undefined
  /** What the member wants; the same, unless it is on its way. */
  wished: Value | undefined
  isAtWork: boolean
}

/** The saves that are under way, by the titles of their settings. */
const lines = forRun(() => new Map<string, Promise<unknown>>())

/** One setting of the member's. Pages take `useSetting`; a store may hold one of its own. */
export class Setting<Value> extends HeldState<SettingState<Value>> {
  private heard: Value | undefined

  constructor(
    public options: SettingOptions<Value>,
    value: Value | undefined,
    private readonly react_id: string,
  ) {
    super({ value, wished: value, isAtWork: false })
    this.heard = value
  }

  /** How it stands by the page's own record, which other pages change too. */
  readonly hear = (value: Value | undefined) => {
    if (isEqual(value, this.heard)) return
    this.heard = value
    this.change(this.state.isAtWork ? { value } : { value, wished: value })
  }

  /** The last choice counts: one made while another is on its way follows it. */
  readonly choose = async (wished: Value) => {
    const { isAtWork } = this.state
    this.change({ wished, isAtWork: true })
    if (isAtWork) return
    const { title } = this.options
    // Pages save one after the other: answers that overtake one another would say what the server no longer has.
    const saving = lines().get(title)?.then(this.saveWished, this.saveWished) ?? this.saveWished()
    lines().set(title, saving)
    await saving
    if (lines().get(title) === saving) lines().delete(title)
    this.change({ isAtWork: false })
  }

  private readonly saveWished = async () => {
    do await this.send(this.state.wished as Value)
    while (!isEqual(this.state.wished, this.state.value))
  }

  /** For a setting of which nobody knows how it stands. */
  readonly retry = async () => {
    if (this.state.isAtWork) return
    this.change({ isAtWork: true })
    const value = await this.ask()
    this.change({ wished: value, isAtWork: false })
  }

  private async send(sent: Value) {
    try {
      await this.options.save(sent)
      this.settle(sent)
    } catch (error) {
      // Without an answer, the server may have it all the same.
      if (!isRefused(error)) await this.ask()
      if (!isEqual(this.state.wished, sent) || isEqual(this.state.value, sent)) return
      this.change({ wished: this.state.value })
      this.tellFailure(error)
    }
  }

  private async ask() {
    const value = await this.options.ask().catch(() => undefined)
    if (value === undefined) this.change({ value })
    else this.settle(value)
    return value
  }

  private settle(value: Value) {
    this.change({ value })
    this.options.tell(value)
  }

  private tellFailure(error: unknown) {
    const isSeen = pageTrackOf(this.react_id) && currentPage.react_id === this.react_id
    if (isSeen) toast_error_handler(error)
    else toast(`“${this.options.title}”没有保存：${err_to_msg(error)}`)
  }
}
