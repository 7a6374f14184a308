/*
 * Shows the header with both texts, then with the skip button, then with a title alone.
 */
import { SkipHeader } from '@/components/button/SkipHeader'
import { samplesOf } from '@/components/sample/Samples'

const title = '你在哪里工作？'
const desc = '填写后可以看到同事和行业里的新鲜事'

export default samplesOf(SkipHeader, {
  平常: { title, desc },
  可以跳过: { title, desc, showSkip: true },
  只有标题: { title },
})
