/*
 * Shows the spinner alone with different tips, then over content, then stopped.
 */
import { LoaderParts } from '@/components/loader/LoaderParts'
import { Spin } from '@/components/loader/Spin'
import { samplesOf } from '@/components/sample/Samples'
import { Text } from '@/core/theme/Text'

const lines = (
  <Text style={{ paddingBottom: 96, lineHeight: 24, color: '#6E727A' }}>
    正在更新的内容还留在原处，只是淡了一些。更新完成之后，它会恢复原来的样子。
  </Text>
)

/**
 * The first three states have no children and stand in a plain row; the last two pass some and
 * take the framed branch.
 */
export default samplesOf(Spin, {
  平常: {},
  自己的提示: { tip: '加载中...', iconStyle: { width: 17, height: 17 } },
  提示是元素: {
    tip: <LoaderParts.LoadErrorText style={{ marginLeft: 6 }}>正在为你寻找同行</LoaderParts.LoadErrorText>,
  },
  盖住内容: { children: lines },
  已经停下: { spinning: false, children: lines },
})
