/*
 * Lists sample props for three of the circle's views, so that each can be looked at without a
 * server or a page around it.
 */
import { samplesOf } from '@/components/sample/Samples'
import { ApplicationUnderReviewView } from '@/page/content/circle/modal/ApplicationUnderReviewView'
import { OtherHotCirclesFooter } from '@/page/content/circle/modal/OtherHotCirclesFooter'
import { OtherHotCirclesHeader } from '@/page/content/circle/modal/OtherHotCirclesHeader'

/**
 * The last footer sample draws nothing: its first load is still running, so "empty" does not yet
 * bring the invitation.
 */
export default [
  samplesOf(ApplicationUnderReviewView, { 平常: {} }),
  samplesOf(OtherHotCirclesHeader, {
    平常: { info: { name: '檐下三杯' } },
    长名字: { info: { name: '一家名字长到页面放不下的有限责任公司的同事圈' } },
    没有名字: { info: {} },
  }),
  samplesOf(OtherHotCirclesFooter, {
    加载中: { currentWebcid: 302, loaderStatus: 'success', loadMoreStatus: 'loading' },
    到底了: { currentWebcid: 302, loaderStatus: 'success', loadMoreStatus: 'empty' },
    第一页还没来: { currentWebcid: 302, loaderStatus: 'loading', loadMoreStatus: 'empty' },
  }),
]
