/*
 * Hands KitTabBar to `samplesOf` in two states: three tabs with the first active, and four where
 * `defaultTabIdx: 1` starts on 精选.
 */
import type { ComponentProps } from 'react'
import { samplesOf } from '@/components/sample/Samples'
import { KitTabBar } from '@/components/tab/KitTabBar'

const tabsOf = (...names: string[]) => names.map((name, id) => ({ id, name }))

const states: Record<string, ComponentProps<typeof KitTabBar>> = {
  平常: { tabs: tabsOf('热门', '最新', 'AI') },
  从第二项起: { tabs: tabsOf('综合', '精选', '提问', '资料'), defaultTabIdx: 1 },
}

export default samplesOf(KitTabBar, states)
