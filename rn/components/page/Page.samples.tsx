/*
 * Shows `Page` in its states, and once without its title bar.
 */
import { Page } from '@/components/page/Page'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'

/**
 * The same content goes into each sample, but `Page` draws it on "success" alone: it is seen in 平常
 * and 没有标题栏, whose missing `loaderStatus` counts as that.
 */
const content = <Text style={{ padding: 16, color: '#6E727A' }}>页面的内容</Text>

const samples: Samples = {
  name: 'Page',
  states: allOnStage(
    {
      平常: <Page pageTitle="不看他的动态">{content}</Page>,
      加载中: (
        <Page pageTitle="不看他的动态" loaderStatus="loading">
          {content}
        </Page>
      ),
      失败: (
        <Page pageTitle="不看他的动态" loaderStatus="error" onErrorClick={() => {}}>
          {content}
        </Page>
      ),
      空: (
        <Page pageTitle="不看他的动态" loaderStatus="empty">
          {content}
        </Page>
      ),
      没有标题栏: <Page showTitleBar={false}>{content}</Page>,
    },
    480,
  ),
}
export default samples
