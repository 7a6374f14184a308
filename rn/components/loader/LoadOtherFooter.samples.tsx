/*
 * Shows the three outcomes of `LoadOtherFooter`: spinner, closing words and offer.
 */
import { LoadOtherFooter } from '@/components/loader/LoadOtherFooter'
import { samplesOf } from '@/components/sample/Samples'

export default samplesOf(LoadOtherFooter, {
  加载中: { loading: true },
  没有了: {},
  查看另一份: { canLoadOther: true, loadOther() {} },
})
