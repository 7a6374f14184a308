import AsyncStorage from '@react-native-async-storage/async-storage'
import { openAfterAsking } from '@/core/form/openAfterAsking'
import { showDialog } from '@/core/message/showDialog'
import { openSchema } from '@/core/navigation/openSchema'
import type { PublishStore } from '@/page/recruit/publish/data/PublishStore'

const retentionTime = 'retentionTime'

/** Once on each phone, who leaves a new position is asked to stay: not before it has loaded, nor once it was sent. */
async function isAskedToStay({ formType, buttonStatus, saved, isSending, mayBePublished }: PublishStore) {
  if (formType === 'edit' || buttonStatus === 0 || saved || isSending || mayBePublished) return false
  const wasAsked = await AsyncStorage.getItem(retentionTime).catch(() => '1')
  if (!wasAsked) AsyncStorage.setItem(retentionTime, '1').catch(() => {})
  return !wasAsked
}

export function handleClosePage(store: PublishStore) {
  const { page, route, dot, closePage } = store
  if (route.fr === 'register') return openSchema(page, 'vornkelto://home?hosttype=701', undefined, closePage)
  const close = () => {
    dot('publish_job', { operation: 'close_page' })
    closePage()
  }
  void openAfterAsking('out of the form of a position', async () => {
    if (!(await isAskedToStay(store))) return close()
    const buttons = [{ text: '离开', onPress: close }, { text: '继续填写' }]
    // What came with the form is there again next time.
    const words = store.isChanged ? '填写的内容会为你保留，下次可以继续编辑。' : ''
    showDialog('职位还没有发布', words, buttons, true)
  })
}
