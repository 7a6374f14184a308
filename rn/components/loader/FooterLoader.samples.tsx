/*
 * Shows `FooterLoader` while loading, after a failure and at the end, with its own texts and with
 * ones passed in.
 */
import { FooterLoader } from '@/components/loader/FooterLoader'
import { LoaderParts } from '@/components/loader/LoaderParts'
import { samplesOf } from '@/components/sample/Samples'

const onErrorClick = () => {}

/**
 * The last state passes an element where the others pass strings.
 */
export default samplesOf(FooterLoader, {
  加载中: { status: 'loading' },
  失败: { status: 'error', onErrorClick },
  失败的原因: { status: 'error', errorText: '服务器开小差了，点击重试', onErrorClick },
  到底: { status: 'empty' },
  自己的话: { status: 'empty', footerText: '暂无更多内容，稍后再来吧' },
  元素: { status: 'empty', footerText: <LoaderParts.LoadErrorText>去看看别的圈子</LoaderParts.LoadErrorText> },
})
