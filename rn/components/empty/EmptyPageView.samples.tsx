/*
 * Samples of the empty page with a button, without one and with the picture alone; `btnText`
 * without `btnClick` draws no button.
 */
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import type { Samples } from '@/components/sample/Samples'

const words = { title: '还没有收藏', subtitle: '看到喜欢的内容，点一下收藏就会出现在这里' }

const samples: Samples = {
  name: 'EmptyPageView',
  states: {
    平常: <EmptyPageView {...words} btnText="去看看" btnClick={() => {}} />,
    没有按钮: <EmptyPageView {...words} btnText="去看看" />,
    只有图片: <EmptyPageView />,
  },
}
export default samples
