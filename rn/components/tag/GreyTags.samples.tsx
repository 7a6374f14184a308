/*
 * Shows GreyTags in its sizes and with a text too long for its row.
 */
import type { ComponentProps } from 'react'
import { samplesOf } from '@/components/sample/Samples'
import { GreyTags } from '@/components/tag/GreyTags'

const words = ['杭州', '3-5年', '本科', '用户增长', '数据分析']

/**
 * Each key names a sample, and its value is the full set of props for it.
 */
const states: Record<string, ComponentProps<typeof GreyTags>> = {
  平常: { words },
  小: { words, small: true },
  大: { words, large: true },
  长文字: { words: ['杭州', '这个标签上的字比它该有的长度长了不少，到头来只好在末尾断开，换行是不会换的', '本科'] },
}

export default samplesOf(GreyTags, states)
