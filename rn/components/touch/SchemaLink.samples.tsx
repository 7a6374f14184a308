import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import { SchemaLink } from '@/components/touch/SchemaLink'

const { Card, Words } = makeParts(tokens => ({
  Card: view({ padding: 16, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Words: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

export default {
  name: 'SchemaLink',
  states: {
    整张卡片: (
      <Card>
        <Words>点卡片上哪里都会打开。</Words>
        <SchemaLink accessibilityLabel="打开首页动态" schema="vornkelto://rct?component=MainFeedListV7" />
      </Card>
    ),
  },
} satisfies Samples
