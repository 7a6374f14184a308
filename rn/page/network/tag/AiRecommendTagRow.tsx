/*
 * Draws a row with a fixed icon that opens the list of all tags, and beside it a strip of tags
 * that scrolls sideways. Pressing a tag only calls `onTagPress`; where that leads is up to the
 * caller. Icon and tags each report their exposure under one event, told apart by `area`. What was
 * shown is remembered outside the component, so it outlives a row that is unmounted.
 */
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { forRun } from '@/core/storage/runMemory'
import type { NetworkTag } from '@/page/network/tag/NetworkTag'
import ai from '@/resource/network/tag/ai.png'

interface Props {
  /**
   * The array itself stands for the icon's exposure. A new array with the same tags counts as not
   * yet shown, so pass the same one as long as the tags are the same.
   */
  tags: readonly NetworkTag[]
  onTagPress: (tag: NetworkTag) => void
}

/**
 * A height of 32 with a radius of 16 rounds the ends of a tag fully. The text stops at a width of
 * 160 and one line, so a long tag is cut and its tip keeps its place.
 */
const { RecommendTagWrap, AiIconWrap, AiIcon, RecommendTagBtn, RecommendTagText } = makeParts(tokens => ({
  RecommendTagWrap: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingLeft: 12,
    backgroundColor: tokens['bg-card'],
  }),
  AiIconWrap: touchable({ marginRight: 4 }),
  AiIcon: image({ width: 32, height: 32 }),
  RecommendTagBtn: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    marginHorizontal: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  RecommendTagText: text({ maxWidth: 160, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
}))

/**
 * Red is the base, and `isNew` lays green over it. Wrap and text take the flag separately, so both
 * must be given the same value.
 */
const { RecommendTagTipWrap, RecommendTagTip } = makeParts((tokens, isDark) => ({
  RecommendTagTipWrap: view(
    { paddingHorizontal: 4, borderRadius: 4, backgroundColor: 'rgba(255, 0, 31, 0.1)' },
    { isNew: { backgroundColor: 'rgba(22, 169, 105, 0.1)' } },
  ),
  RecommendTagTip: text(
    { fontSize: 10, lineHeight: 14, color: tokens['common-red'] },
    { isNew: { color: isDark ? tokens['common-green'] : '#16A969' } },
  ),
}))

/**
 * With the margin of 4 on either side of a tag, the outer ones stand 4 + 4 = 8 from the ends of
 * the strip, as far as two tags stand from each other.
 */
const sides = { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 } as const
const event = 'tags.tag_rec'
const allTags = 'vornkelto://rct?component=NetworkTagList&from=network_tag_entry_ai_recommend'

/** A list draws the row anew when it is scrolled away and back: it shows the same tags. */
const seen = forRun(() => new WeakSet<object>())
/**
 * Goes by the identity of the object, not its text: two tags with the same words are counted
 * separately, and tags loaded anew count again. The weak set does not keep dropped tags in memory.
 */
const onceFor = (shown: object) => ({
  once: true,
  exposure: !seen().has(shown),
  onShow: () => void seen().add(shown),
})

/** What else the member may look for, and the way to all tags. */
export function AiRecommendTagRow({ tags, onTagPress }: Props) {
  const page = usePageContext()
  return (
    <RecommendTagWrap>
      <ExposureTracker event={event} {...onceFor(tags)} extra={{ area: 'ai_icon' }}>
        <AiIconWrap
          accessibilityLabel="全部标签"
          activeOpacity={0.8}
          pressThrottle={500}
          onPress={() => openSchemaThrottle(page, allTags)}
        >
          <AiIcon source={ai} />
        </AiIconWrap>
      </ExposureTracker>
      <ExposureContainer exposureMode="scrollView">
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={sides}
          // The host's pager would take the finger otherwise.
          {...(isIOS() ? undefined : { kt_forceInterceptScrollEvent: true })}
        >
          {tags.map((tag, index) => (
            <ExposureTracker
              // biome-ignore lint/suspicious/noArrayIndexKey: the same text may come twice
              key={`${tag.tag_text}_${index}`}
              event={event}
              {...onceFor(tag)}
              extra={{ word: tag.tag_text, area: 'words', tag_type: tag.tag_type }}
            >
              <RecommendTagBtn activeOpacity={0.8} pressThrottle={500} onPress={() => onTagPress(tag)}>
                <RecommendTagText numberOfLines={1}>{tag.tag_text}</RecommendTagText>
                <Tip>{tag.tag_tip}</Tip>
              </RecommendTagBtn>
            </ExposureTracker>
          ))}
        </ScrollView>
      </ExposureContainer>
    </RecommendTagWrap>
  )
}

/**
 * An absent or empty tip draws nothing, not even the coloured box. Only exactly "新" turns green; a
 * longer text that contains it stays red.
 */
function Tip({ children }: { children?: string }) {
  if (!children) return null
  const isNew = children === '新'
  return (
    <RecommendTagTipWrap isNew={isNew}>
      <RecommendTagTip isNew={isNew}>{children}</RecommendTagTip>
    </RecommendTagTipWrap>
  )
}
