/*
 * Gathers the handlers for one answer or reply: liking, opening its replies, the menu on a long
 * press, the way to its author and the record of its being shown. Requests go through the actions
 * that the caller hands in, while navigation, dialogs and copying are done here. Optional actions
 * change the course: without clickComment, for instance, a tap opens the page of replies.
 */
import { KeltoNative } from '@/core/host/KeltoNative'
import { showActionSheet } from '@/core/message/showActionSheet'
import { showDialog } from '@/core/message/showDialog'
import { open_contact_detail } from '@/core/navigation/openers/open_contact_detail'
import { openCompany } from '@/core/navigation/openers/openCompany'
import { openSchema, openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import type { AskingAnswer } from '@/page/content/asking/AskingAnswer'
import { answerMenu } from '@/page/content/asking/answerMenu'
import type { AnswerActions } from '@/page/content/asking/askingActions'
import { rewardToast } from '@/page/content/asking/rewardToast'
import { useRowLike } from '@/page/content/comment/row/parts/useRowLike'

const route = record({ fr: text, from: text })
const from = 'asking_detail_comment'

/** What the reader can do to an answer, or to a reply. */
export function useAnswerTaps(data: AskingAnswer, asking_id: string, actions: AnswerActions) {
  const context = usePageContext()
  const { react_id, auth_info } = context
  const { fr, from: source } = useRoute(route)
  const { id: cid, u: author = {} } = data
  const { liked, like_cnt, onLike } = useRowLike(data, ({ liked }) =>
    actions.fetchCommentLike({ cid, like: liked ? 1 : 0 }),
  )

  // The extras are spread last, so they can add the keyboard or a single reply to the fixed
  // fields. The id of the question goes along twice, as asking_id and as id.
  const openReplies = (extra: { keyboard?: 1; lv2_cid?: AskingAnswer['id'] } = {}) =>
    openSchemaThrottle(
      context,
      screenRoute('AskingCommentLevel2Page', {
        ...{ cid, asking_id, id: asking_id, level2_titlebar_icon: 'back', fr: 'asking_detail' },
        ...extra,
      }),
    )
  // When the caller brings its own clickComment, extra is not used.
  const onClickComment = (extra?: { keyboard: 1 }) =>
    actions.clickComment ? actions.clickComment(data) : openReplies(extra)

  const handleDelete = () =>
    showDialog('', '确定要删除此评论吗？', [
      { text: '取消', style: 'cancel' },
      // The page tells why it failed.
      { text: '确定', onPress: () => void actions.deleteComment({ cid }).catch(() => {}) },
    ])

  // Entries are told apart by their words, so these must stay equal to the texts that answerMenu
  // gives.
  const choose = ({ text, target }: ReturnType<typeof answerMenu>[number]) => {
    if (text === '复制') KeltoNative.copy_text?.(data.t ?? '')
    if (text === '删除') handleDelete()
    if (text === '举报') openSchema(react_id, target)
    if (text === '折叠评论') actions.foldComment?.({ cid, status: 1 }).catch(() => {})
  }

  return {
    like: { mylike: liked ? 1 : 0, likes: like_cnt },
    openReplies,
    onClickComment,

    onLikeComment() {
      // liked is the state before this tap, so thanks appear when a like is given and not when it
      // is taken back.
      if (!liked) rewardToast()
      onLike()
    },

    _onLongPress() {
      // The menu is built once for each press, so the index from the sheet points into the very
      // list that was shown; an index without an entry does nothing.
      const entries = answerMenu(data, auth_info.u)
      showActionSheet(
        react_id,
        entries.map(({ text }) => text),
        index => entries[index] && choose(entries[index]),
      )
    },

    openContact() {
      const { webcid, is_company, dstu, trackable_token } = author
      // A company without webcid falls through to the contact page if there is a dstu; with
      // neither, the tap does nothing.
      if (is_company && webcid) openCompany({ webcid, from })
      else if (dstu) open_contact_detail({ dstu, trackable_token, query: { from } })
    },

    onShow: () =>
      logV2(react_id, 'asking_detail_answer', {
        from: fr || source,
        is_company: author.is_company,
        action: 'show',
        answer_id: cid,
      }),
  }
}
