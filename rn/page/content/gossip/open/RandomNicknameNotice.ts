import { showDialog } from '@/core/message/showDialog'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'

interface Notice {
  react_id: string
  newName?: string
}

/** Tells the member under which nickname the server has just put them. */
export const RandomNicknameNotice = {
  show({ react_id, newName }: Notice) {
    // Some answers do not say which.
    const message = newName ? `大家会看到「${newName}」，可以随时修改` : '可以随时查看和修改'
    showDialog('你有了新的昵称', message, [
      { text: '知道了', style: 'cancel' },
      { text: '去修改', onPress: () => openSchema(react_id, screenRoute('GossipUniqName'), { from: 'comment' }) },
    ])
  },
}
