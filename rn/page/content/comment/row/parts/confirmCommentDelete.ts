import { showDialog } from '@/core/message/showDialog'

/** Answers under a comment go with it, and the member is told. */
export function confirmCommentDelete(hasAnswers: boolean, onConfirm: () => void) {
  const buttons = [
    { text: '取消', style: 'cancel' as const },
    { text: '确定', onPress: onConfirm },
  ]
  if (hasAnswers) showDialog('确定删除该条评论？', '删除后评论下回复会同步删除', buttons)
  else showDialog('', '确定删除该条评论', buttons)
}
