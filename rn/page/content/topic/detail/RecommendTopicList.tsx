/*
 * Draws a strip of links to other topics that scrolls sideways. The topics are loaded once the
 * strip is mounted, the one already open is taken out, and the rest is cut to a small number. A
 * press opens the topic's schema with the member's current order added as `sort_type`. The strip
 * holds its place while loading and goes away if nothing comes of it.
 */
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { appendParams } from '@/core/util/urls'
import { fetchTopicsByTab } from '@/page/content/topic/api/globalTopicApi'
import { ListType } from '@/page/record/topic/ListType'
import logo from '@/resource/topic/logo.png'

interface Props {
  /** The topic that is shown already. */
  topicId?: number | string
  /** The order in which the member reads: the next topic opens in it too. */
  curTab: string
}

const { Strip, Topic, Logo, Name } = makeParts(tokens => ({
  Strip: view({ height: 48, backgroundColor: tokens['bg-page'] }),
  Topic: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: tokens['bg-card'],
  }),
  Logo: image({ width: 14, height: 14 }),
  Name: text({ maxWidth: 180, fontSize: 13, color: tokens['common-secondary'] }),
}))

const content = { alignItems: 'center', gap: 8, paddingHorizontal: 16 } as const
const most = 8

/**
 * Kept outside the component, so that the hook is given the same function on every render.
 */
const fetchTopics = () => fetchTopicsByTab(ListType.all, 0)

/** What else members talk about. The page does without it where that cannot be loaded. */
export function RecommendTopicList({ topicId, curTab }: Props) {
  const context = usePageContext()
  const { data, status } = useRecord({ fetcher: fetchTopics })
  // The open topic is taken out before the cut. Of ten topics with the open one in third place,
  // nine are left and eight are shown; cutting first would leave seven.
  const topics = data?.data?.filter(({ id }) => !isSameId(id, topicId)).slice(0, most) ?? []
  // While loading, the empty strip keeps its height of 48, so what follows does not jump when the
  // topics arrive. After that, an empty list and a failed request look the same: no strip.
  if (status !== 'loading' && topics.length === 0) return null
  // A topic without a schema is still named but cannot be pressed, and `schema &&` keeps
  // appendParams from being called without one.
  return (
    <Strip>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={content}>
        {topics.map(({ id, name, schema }) => (
          <Topic
            key={String(id)}
            accessibilityRole="link"
            hitSlop={8}
            disabled={!schema}
            onPress={() => openSchemaThrottle(context, schema && appendParams(schema, { sort_type: curTab }))}
          >
            <Logo source={logo} />
            <Name numberOfLines={1}>{name}</Name>
          </Topic>
        ))}
      </ScrollView>
    </Strip>
  )
}
