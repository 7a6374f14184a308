/*
 * Tries toast, dialog, action sheet, progress and storage by hand. The dialog, the sheet and the
 * storage write their outcome into the one line they share, so the latest replaces the one before.
 */
import { useState } from 'react'
import { loading } from '@/core/message/progress'
import { showActionSheet } from '@/core/message/showActionSheet'
import { showDialog } from '@/core/message/showDialog'
import { toastThrottle } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { getJson, saveJson } from '@/core/storage/hostStorage'
import { CheckCard } from './CheckCard'

const options = ['分享', '收藏', '举报']
const key = 'core_checks'

export function MessageChecks() {
  const { react_id } = usePageContext()
  const [line, setLine] = useState('')

  const store = async () => {
    // Nothing stored yet counts as 0, so the first press stores 1. The line shows what is read
    // back, not the sum made here.
    const before = await getJson<number>(key)
    saveJson(key, (before ?? 0) + 1)
    setLine(`存了 ${await getJson<number>(key)} 次`)
  }

  return (
    <CheckCard
      title="提示和存储"
      lines={[line]}
      buttons={{
        短消息: () => toastThrottle('开启成功'),
        对话框: () =>
          showDialog('确认删除', '删除后不能恢复。', [
            { text: '取消', onPress: () => setLine('取消') },
            { text: '删除', onPress: () => setLine('删除') },
          ]),
        // The sheet answers with an index into `options`: 1 gives `选了收藏`.
        选项: () => showActionSheet(react_id, options, index => setLine(`选了${options[index]}`)),
        // The promise resolves after 1.5 seconds and stands for a request to wait for.
        进度: () => loading('请求中...', new Promise<void>(resolve => setTimeout(resolve, 1500))),
        存一次: store,
      }}
    />
  )
}
