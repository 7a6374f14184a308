import { showDialog } from '@/core/message/showDialog'

export const noAnswerText = '没有收到发布结果，请先到职位管理查看是否已发布'

/** For what was sent without an answer: a further try may publish it twice. */
export const askToPublishAgain = (publish: () => unknown) =>
  showDialog('确定再次发布吗？', '上次没有收到结果，职位可能已经发布，请先到职位管理查看。', [
    { text: '取消' },
    { text: '再次发布', onPress: () => void publish() },
  ])
