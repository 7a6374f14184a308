/*
 * Lists the fixed rules of super exposure as small print at the end of a page, leaving room below
 * for the button.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { vw375 } from '@/components/scale/design750'

/**
 * Each text is also the key of its line, so no two may be the same.
 */
const rules = [
  '职位在投放有效期间置顶于职位广场推荐列表 机会来了职位推荐卡片和职位名称的相关搜索结果中，展示给符合期望条件的求职者；',
  '职位在移动端展示，不同城市/职位的实际曝光量随竞争情况会有所差异;职位投递后求职者有1~3天反馈时间，置顶结束后仍可获得投递；',
  '已成功预约职位置顶的职位，若变更职位的城市或职位属性，可能会导致职位置顶失效且无法退回资源，请谨慎操作',
]

const { Block, Rule } = makeParts((tokens, isDark) => ({
  // The button at the lower edge has as much room.
  Block: view({ marginTop: 24, marginHorizontal: 28, marginBottom: 118 }),
  Rule: text({
    marginTop: 8,
    fontSize: vw375(12),
    lineHeight: vw375(16),
    color: isDark ? tokens['common-tertiary'] : '#afb1bc',
  }),
}))

/** The rules of super exposure. */
export const BottomCopy = () => (
  <Block>
    {rules.map(rule => (
      <Rule key={rule}>{rule}</Rule>
    ))}
  </Block>
)
