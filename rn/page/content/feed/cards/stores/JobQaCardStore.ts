import { toast_error_handler } from '@/core/message/toast_error_handler'
import { changeRecord } from '@/core/store/sharedRecord'
import { isSameId } from '@/core/util/isSameId'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import { followQuestion } from '@/page/content/gossip/api/followQuestion'
import {
  type AnswerChange,
  answerActionChanged,
  askingActionChanged,
  type QuestionChange,
} from '@/page/content/gossip/askingBroadcasts'
import type { Concern } from '@/page/content/gossip/card/question/QuestionStore'
import type { FeedChange } from '@/page/record/feed/FeedChange'
import type { JobQuestionBlock } from '@/page/record/feed/jobQuestionBlock'

/** The card of a question about a job, or of one of its answers. */
export class JobQaCardStore extends FeedCardStore<JobQuestionBlock> {
  async submitConcern({ topic_id, is_sub, fr }: Concern) {
    try {
      await followQuestion({ topic_id, is_sub: is_sub ? 1 : 0, fr })
      if (topic_id !== undefined) askingActionChanged.send({ id: topic_id, is_my_concern: !is_sub })
    } catch (error) {
      toast_error_handler(error)
    }
  }

  /** The card of an answer hears for itself. Whatever else is told comes through its list. */
  override onActionToWebView(payload: unknown) {
    const change = answerActionChanged.read(payload)
    if (change) this.onFeedActionChanged(change)
  }

  /** Callers hand over what is new of the answer as well as of the card. */
  override onFeedActionChanged(change: FeedChange | AnswerChange) {
    if ('fid' in change) super.onFeedActionChanged(change)
    else this.onAnswerChanged(change)
  }

  onAnswerChanged({ id, n, likes }: AnswerChange) {
    if (isSameId(this.data.answer_id, id)) this.changeBlock({ answer_cnt: n, likes })
  }

  onAskingChanged({ id, feeds_count, is_my_concern }: QuestionChange) {
    if (isSameId(this.data.id ?? this.styleData.id, id)) this.changeBlock({ answer_cnt: feeds_count, is_my_concern })
  }

  /** What is not told stays. */
  private changeBlock(news: Partial<JobQuestionBlock>) {
    const { key, data, styleData } = this
    if (!key) return
    const told = Object.fromEntries(Object.entries(news).filter(([, value]) => value !== undefined))
    changeRecord(data, () => Object.assign(data, { [key]: { ...styleData, ...told } }))
  }
}
