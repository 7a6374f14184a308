import { createReducer } from '@/core/store/createReducer'
import { addAnswer, changeLike, changeUnwill, deleteComment } from '@/page/content/comment/gossipPage/answerChanges'
import {
  addMore,
  changeLoading,
  chooseUserName,
  inAnswers,
  noAnswers,
  setUserNames,
  takePage,
} from '@/page/content/comment/gossipPage/answersSlice'

/** One anonymous comment with its answers. */
export const gossipCommentLevel2Reducer = createReducer(noAnswers, {
  comment_level2_loadData: takePage,
  comment_level2_loadMore: addMore,
  comment_level2_loading: changeLoading,
  gossip_detail_lv2_change_like: inAnswers(changeLike),
  gossip_detail_lv2_change_unwill: inAnswers(changeUnwill),
  gossip_detail_comment_level2_publish: inAnswers(addAnswer),
  gossip_detail_comment_level2_delete_cmt: inAnswers(deleteComment),
  gossip_detail_comment_usernames_change: chooseUserName,
  gossip_detail_comment_level2_usernames: setUserNames,
})
